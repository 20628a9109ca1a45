import { act, renderHook, waitFor } from '@testing-library/react-native';

import apiClient from '@/api/query/apiClient';
import { showAlert } from '@/device/alert/alert';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useCommunityContext } from './CommunityContext';
import { useCommunityMemberContext } from './CommunityMemberContext';
import { useUserSession } from './UserSessionContext';

jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

function start() {
  /** Each change of what the navigation shows. */
  const shown: string[] = [];
  const view = renderHook(
    () => {
      const session = useUserSession();
      const { isLoading, hasSession } = session;
      const now = isLoading ? 'loading' : hasSession ? 'app' : 'sign-in';
      if (shown.at(-1) !== now) shown.push(now);
      return { ...session, ...useCommunityContext(), ...useCommunityMemberContext() };
    },
    { wrapper: InApp },
  );
  const settled = () => waitFor(() => expect(view.result.current.isLoading).toBe(false));
  return { ...view, session: view.result, shown, settled };
}

test.each([
  ['/v1/me', { status: 429 }],
  ['/v1/me', { status: 503 }],
  ['/v1/me', { status: 403 }],
  ['/v1/me', { status: 200, body: {} }],
  ['/v3/communities?', { status: 500 }],
  ['/community_member', { status: 503 }],
])('a start goes on by itself after %s answered %j', async (path, fault) => {
  const platform = await signInToPlatform();
  await platform.fail({ path, ...fault, times: 1 });
  const { shown, settled, unmount } = start();
  await settled();
  expect(shown).toEqual(['loading', 'app']);
  unmount();
});

test('a start that keeps failing says why, and asks at once when told to', async () => {
  const platform = await signInToPlatform();
  await platform.fail({ path: '/v1/me', status: 503 });
  const { session, settled, unmount } = start();
  await waitFor(() => expect(session.current.loadingFailure).not.toBeNull());
  expect(session.current).toMatchObject({ isLoading: true, hasSession: false });
  await platform.control('recover', {});
  act(() => session.current.loadAgain());
  await settled();
  expect(session.current).toMatchObject({ hasSession: true, loadingFailure: null });
  unmount();
});

test('a refetch that fails replaces nothing, and only a refusal of the session ends it', async () => {
  const platform = await signInToPlatform();
  const { session, shown, settled, unmount } = start();
  await settled();
  const held = { ...session.current };
  await platform.fail({ path: '/v3/communities', status: 403 });
  await act(() => apiClient.refetchQueries([]));
  const { communities, currentCommunity, currentCommunityMember } = session.current;
  expect({ communities, currentCommunity, currentCommunityMember }).toEqual({
    communities: held.communities,
    currentCommunity: held.currentCommunity,
    currentCommunityMember: held.currentCommunityMember,
  });
  expect(held.currentCommunityMember).not.toBeNull();
  expect(shown).toEqual(['loading', 'app']);
  expect(showAlert).not.toHaveBeenCalled();

  await platform.fail({ path: '/v1/me', status: 401 });
  await act(() => apiClient.refetchQueries('get-me'));
  await waitFor(() => expect(session.current.hasSession).toBe(false));
  unmount();
});

test.each([
  ['page', '<h1>Forbidden</h1>'],
  ['bare refusal', {}],
])('the %s of a gateway ends no session', async (_what, body) => {
  const platform = await signInToPlatform();
  const { shown, settled, unmount } = start();
  await settled();
  await platform.fail({ path: '/v1/me', status: 403, body, times: 1 });
  await act(() => apiClient.refetchQueries('get-me'));
  expect(shown).toEqual(['loading', 'app']);
  unmount();
});

test('a member who was refused can be asked for again without a new start', async () => {
  const platform = await signInToPlatform();
  await platform.fail({ path: '/community_member', status: 403, times: 2, delay: 50 });
  const { session, shown, settled, unmount } = start();
  await settled();
  expect(session.current.currentCommunityMember).toBeNull();
  for (const _focus of [1, 2]) {
    // Not within `act`, which would hold back what is drawn meanwhile.
    const ended = jest.fn();
    void apiClient.refetchQueries('get-current-community-member').then(ended);
    await waitFor(() => expect(ended).toHaveBeenCalled());
  }
  await waitFor(() => expect(session.current.currentCommunityMember).not.toBeNull());
  expect(shown).toEqual(['loading', 'app']);
  unmount();
});
