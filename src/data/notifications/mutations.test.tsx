import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { useUserSession } from '@/data/session/UserSessionContext';
import { showToast } from '@/device/toast/showToast';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useMarkNotificationAsRead, useReadAllNotifications } from './mutations';
import { useNotificationsApi } from './queries';

jest.mock('@/device/badge/badge', () => ({ setAppBadge: jest.fn(async () => {}) }));
jest.mock('@/device/toast/showToast');

afterEach(() => queryClient.clear());

test('a read mark shows at once; a refused one is taken back and said', async () => {
  const { fail, control } = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({
      ...useNotificationsApi({ notificationGroup: 'inbox' }),
      ...useMarkNotificationAsRead(),
      ...useReadAllNotifications(),
      communityId: String(useUserSession().currentCommunity?.id),
    }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.notifications.length).toBeGreaterThan(1), {
    timeout: 4000,
  });
  const unread = () => result.current.notifications.filter(({ read_at }) => !read_at).length;
  const before = unread();
  expect(before).toBeGreaterThan(1);
  const first = result.current.notifications.find(({ read_at }) => !read_at)!;

  await fail({
    path: 'mark',
    method: 'POST',
    status: 422,
    delay: 50,
    body: { message: 'Not now.' },
  });
  const tries = [
    [() => result.current.markAllNotificationsAsRead(), 0],
    [
      () =>
        result.current.markAsRead({
          communityId: result.current.communityId,
          notificationId: String(first.id),
        }),
      before - 1,
    ],
  ] as const;
  for (const [mark, left] of tries) {
    let refusal: Promise<unknown>;
    act(() => {
      refusal = mark().catch(({ message }) => message);
    });
    await waitFor(() => expect(unread()).toBe(left), { interval: 5 });
    await act(async () => expect(await refusal).toBe('Not now.'));
    await waitFor(() => expect(unread()).toBe(before));
  }
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now.'], ['Not now.']]);

  await control('recover', {});
  await act(() => result.current.markAllNotificationsAsRead());
  await waitFor(() => expect(unread()).toBe(0));
  unmount();
});
