/*
 * Follows one failing redirect from the tapped data to the toast, with a simulated platform behind
 * the real session. The lesson makes the redirect look up space 7, whose refusal has to reach the
 * member in the server's own words.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useUserSession } from '@/data/session/UserSessionContext';
import { showToast } from '@/device/toast/showToast';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useRedirectToNotification } from './useRedirectToNotification';

jest.mock('@/device/toast/showToast');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

test('a tapped notification whose course cannot be found says why nothing opens', async () => {
  const platform = await signInToPlatform();
  await platform.fail({ path: '/spaces/7', status: 422, body: { message: 'Not now.' } });
  const { result } = renderHook(
    () => ({ redirect: useRedirectToNotification(), ...useUserSession() }),
    { wrapper: InApp },
  );
  // The redirect looks for the community in this list, and with an empty one it would stop before
  // it asks for the space.
  await waitFor(() => expect(result.current.communities).not.toEqual([]));
  const { communities, redirect } = result.current;
  const data = {
    notifiable_type: 'Courses::Lesson',
    space_id: 7,
    community_id: communities[0]?.id,
  };
  // The cast passes a content with `data` alone, the one field that the redirect reads.
  await act(() => redirect({ data } as never, communities));
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now.']]);
});
