import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { alertRefusal } from '@/api/sayRefusal';
import {
  AUTH_TOKEN_STORAGE_KEY,
  clearStorage,
  getStorageData,
  setStorageData,
} from '@/api/storage';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';

import { claimDevice } from './claimDevice';
import { CommunitiesProvider } from './CommunitiesContext';
import { CommunityProvider, useCommunityContext } from './CommunityContext';
import { CommunityMemberProvider, useCommunityMemberContext } from './CommunityMemberContext';
import { forgetMember } from './forgetMember';
import { prefetchSession } from './sessionQueries';
import { UserSessionProvider, useUserSession } from './UserSessionContext';

jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');
jest.mock('@/device/secureStore/secureStore', () => ({
  getSecureItem: jest.fn(async () => null),
  setSecureItem: jest.fn(),
  deleteSecureItem: jest.fn(),
}));

const communities = [
  { id: 1, name: 'Makers' },
  { id: 2, name: 'Cooks' },
];
jest.mock('./forgetMember', () => ({ forgetMember: jest.fn() }));

/** What the platform answers: by path, for each token that it knows. */
let answers: Record<string, unknown>;
let requests: string[];

beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  jest.mocked(showToast).mockClear();
  jest.mocked(forgetMember).mockClear();
  answers = {
    '/v1/me': { id: 7 },
    '/v3/communities': { records: communities },
    '/v3/communities/1/community_member': { id: 71, roles: { admin: true } },
    '/v3/communities/2/community_member': { id: 72 },
  };
  requests = [];
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const path = String(url).replace(/^.*\/api\/mobile|\?.*$/g, '');
    const Authorization = new Headers(options?.headers).get('Authorization');
    requests.push(`${path} ${Authorization}`);
    const body = Authorization === 'Token good' ? answers[path] : undefined;
    const status = body ? 200 : 401;
    return { ok: Boolean(body), status, text: async () => JSON.stringify(body ?? {}) } as Response;
  });
  queryClient.setDefaultOptions({ queries: { retry: false, staleTime: 2000 } });
  queryClient.clear();
  await clearStorage();
});
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>
    <CommunitiesProvider>
      <CommunityProvider>
        <CommunityMemberProvider>
          <UserSessionProvider>{children}</UserSessionProvider>
        </CommunityMemberProvider>
      </CommunityProvider>
    </CommunitiesProvider>
  </QueryClientProviderWrapper>
);

function start() {
  const loading: boolean[] = [];
  const view = renderHook(
    () => {
      const session = useUserSession();
      if (loading.at(-1) !== session.isLoading) loading.push(session.isLoading);
      return { ...session, ...useCommunityContext(), ...useCommunityMemberContext() };
    },
    { wrapper },
  );
  const settled = () => waitFor(() => expect(view.result.current.isLoading).toBe(false));
  return { session: view.result, loading, settled };
}

test('a stored token leads without a break to the user, the communities and the member', async () => {
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'good');
  const { session, loading, settled } = start();
  await settled();
  expect(loading).toEqual([true, false]);
  expect(session.current).toMatchObject({
    hasSession: true,
    isAdmin: true,
    token: 'good',
    communities,
    chosenCommunityId: 1,
    currentCommunityMember: { id: 71 },
  });
});

test('what was asked for before the first drawing is not asked for again', async () => {
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'good');
  await setStorageData('current-community', communities[1]);
  void prefetchSession();
  const { session, settled } = start();
  await settled();
  expect(session.current.currentCommunityMember?.id).toBe(72);
  expect(requests.map((request) => request.split(' ')[0])).toEqual([
    '/v1/me',
    '/v3/communities',
    '/v3/communities/2/community_member',
  ]);
});

test('signing in works without a token, and after one that was refused', async () => {
  const { session, loading, settled } = start();
  await settled();
  expect(requests).toEqual([]);
  await act(() => session.current.updateToken('expired'));
  await waitFor(() => expect(session.current.isError).toBe(true));
  expect(session.current.hasSession).toBe(false);
  await act(() => session.current.updateToken('good'));
  await waitFor(() => expect(session.current.currentCommunityMember?.id).toBe(71));
  expect(loading).toEqual([true, false, true, false, true, false]);
  expect(requests.slice(0, 2)).toEqual(['/v1/me Token expired', '/v1/me Token good']);
});

test.each([
  ['is replaced by its fresh record', { id: 2, name: 'Old name' }, communities, communities[1]],
  ['gives way to the first when it is gone', { id: 3, name: 'Gone' }, communities, communities[0]],
  ['is found beside an empty entry', { id: 2 }, [null, ...communities], communities[1]],
  ['stays when the answer is empty', { id: 2, name: 'Old' }, [], { id: 2, name: 'Old' }],
])('the stored community %s', async (_case, stored, records, expected) => {
  answers['/v3/communities'] = { records };
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'good');
  await setStorageData('current-community', stored);
  const { session, settled } = start();
  await settled();
  expect(session.current.currentCommunity).toEqual(expected);
  const isGone = expected?.id !== stored.id;
  expect(jest.mocked(showToast).mock.calls).toEqual(isGone ? [['You are no longer in Gone']] : []);
});

test('the first community stays when the platform lists another before it', async () => {
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'good');
  const { session, settled } = start();
  await settled();
  answers['/v3/communities'] = { records: communities.toReversed() };
  await act(() => queryClient.refetchQueries({ queryKey: ['get-communities'] }));
  expect(session.current.communities[0]).toEqual(communities[1]);
  expect(session.current.currentCommunity).toEqual(communities[0]);
});

test('a switch of community loads its member; on the way back the cached one is there at once', async () => {
  await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'good');
  const { session, loading, settled } = start();
  await settled();
  act(() => session.current.setCurrentCommunity(communities[1] as never));
  expect(session.current.isLoading).toBe(true);
  await settled();
  expect(session.current.currentCommunityMember?.id).toBe(72);
  loading.length = 0;
  act(() => session.current.setCurrentCommunity(communities[0] as never));
  expect(session.current).toMatchObject({ isAdmin: true, currentCommunityMember: { id: 71 } });
  expect(loading).toEqual([false]);
});

test.each([
  ['ends', undefined, 'Your session has ended'],
  ['goes on', { id: 7 }, 'Request failed.'],
])(
  'when a change is refused for want of a session that %s, one notice says so',
  async (_case, me, notice) => {
    await setStorageData(AUTH_TOKEN_STORAGE_KEY, 'good');
    const { session, settled } = start();
    await settled();
    answers['/v1/me'] = me;
    const change = queryClient.getMutationCache().build(queryClient, {
      mutationFn: () =>
        fetchRequest('https://kovalo.example/v1/comments', { method: 'POST' }, true),
      onError: (error: Error) => alertRefusal(error),
    });
    await act(() => change.execute(undefined).catch(() => {}));
    await waitFor(() => expect(session.current.hasSession).toBe(me !== undefined));
    await waitFor(() => expect(showAlert).toHaveBeenCalledWith(notice, expect.any(String)));
    expect(showAlert).toHaveBeenCalledTimes(1);
  },
);

test.each([7, '7'])(
  'drafts wait for member %j to sign in again, and for nobody else',
  async (id) => {
    answers['/v1/me'] = { id };
    await claimDevice(id as number);
    const { session } = start();
    await act(() => session.current.updateToken('expired'));
    await waitFor(() => expect(session.current.isError).toBe(true));
    await act(() => session.current.updateToken('good'));
    await waitFor(() => expect(session.current.hasSession).toBe(true));
    expect(forgetMember).not.toHaveBeenCalled();

    answers['/v1/me'] = { id: 8 };
    await act(() => session.current.updateToken('good'));
    await waitFor(() => expect(forgetMember).toHaveBeenCalled());
    // The app starts anew for them.
    expect(session.current).toMatchObject({ isLoading: true, hasSession: false });
  },
);

test.each([
  ['leaves once the same member is back', 7, 1],
  ['never leaves in the name of another', 8, 0],
])('what has waited since a session that ended %s', async (_case, id, count) => {
  await claimDevice(7);
  const { session } = start();
  await act(() => session.current.updateToken('expired'));
  await waitFor(() => expect(session.current.isError).toBe(true));
  const send = () =>
    fetchRequest('https://kovalo.example/v1/comments', { method: 'POST' }, true).catch(() => {});
  const countSent = () =>
    requests.filter((request) => request.endsWith('/v1/comments Token good')).length;

  answers['/v1/me'] = { id };
  await act(() => Promise.all([session.current.updateToken('good'), send()]));
  expect(countSent()).toBe(0);
  await waitFor(() => expect(requests).toContain('/v1/me Token good'));
  await act(send);
  expect(countSent()).toBe(count);
});

test('a device whose owner cannot be read belongs to who signs in', async () => {
  await AsyncStorage.setItem('device-owner', '{"half');
  await claimDevice(7);
  expect(await getStorageData('device-owner')).toBe(7);
});

test('the session is there only beneath its provider', () => {
  expect(() => renderHook(useUserSession)).toThrow(
    'useUserSession must be used within a UserSessionProvider',
  );
});
