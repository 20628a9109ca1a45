import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useUserSession } from '@/data/session/UserSessionContext';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useMarkNotificationAsRead, useReadAllNotifications } from './mutations';
import { useGetNewNotificationsCount, useNotificationsApi } from './queries';
import { useArchiveNotificationsApi } from './useArchiveNotificationsApi';

jest.mock('@/device/badge/badge', () => ({ setAppBadge: jest.fn(async () => {}) }));
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

afterEach(() => jest.clearAllMocks());

test('a read mark shows at once; a refused one is taken back and said', async () => {
  const { fail, hold, control } = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({
      ...useNotificationsApi({ notificationGroup: 'inbox' }),
      ...useMarkNotificationAsRead(),
      ...useReadAllNotifications(),
      ...useGetNewNotificationsCount(),
      communityId: String(useUserSession().chosenCommunityId),
    }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.notifications.length).toBeGreaterThan(1));
  const unread = () => result.current.notifications.filter(({ read_at }) => !read_at).length;
  const before = unread();
  expect(before).toBeGreaterThan(1);
  const first = result.current.notifications.find(({ read_at }) => !read_at)!;

  await fail({ path: 'mark', method: 'POST', status: 422, body: { message: 'Not now.' } });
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
    const giveAnswer = hold('POST', 'mark');
    let refusal: Promise<unknown>;
    act(() => {
      refusal = mark().catch(({ message }) => message);
    });
    await waitFor(() => expect(unread()).toBe(left));
    giveAnswer();
    await act(async () => expect(await refusal).toBe('Not now.'));
    await waitFor(() => expect(unread()).toBe(before));
  }
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now.'], ['Not now.']]);

  await control('recover', {});
  await act(() => result.current.markAllNotificationsAsRead());
  await waitFor(() => expect(unread()).toBe(0));
  await waitFor(() => expect(result.current.newNotificationsCount).toBe(0));
  unmount();
});

test('nobody hears that a notification is gone', async () => {
  const { fail } = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({ ...useMarkNotificationAsRead(), ...useArchiveNotificationsApi() }),
    { wrapper: InApp },
  );
  await fail({ path: '/notifications/7', method: 'POST', status: 404 });
  await act(() => result.current.markAsRead({ communityId: '1', notificationId: 7 }));
  await act(() => result.current.archiveNotification({ notificationId: 7 }));
  expect([showToast, showAlert].map((say) => jest.mocked(say).mock.calls)).toEqual([[], []]);
  unmount();
});

test('an archived notification leaves its lists at once, and comes back when it is refused', async () => {
  const { fail, hold, control } = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({
      inbox: useNotificationsApi({ notificationGroup: 'inbox' }).notifications,
      mentions: useNotificationsApi({ notificationGroup: 'mentions' }).notifications,
      archived: useNotificationsApi({ notificationGroup: 'archived' }).notifications,
      ...useGetNewNotificationsCount(),
      ...useArchiveNotificationsApi(),
    }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.mentions.length).toBeGreaterThan(0));
  await waitFor(() => expect(result.current.newMentionsCount).toBeGreaterThan(0));
  const { id } = result.current.mentions.find(({ read_at }) => !read_at)!;
  const unread = result.current.newNotificationsCount;
  const holds = (list: { id: number }[]) => list.some((one) => one.id === id);
  const places = () => {
    const { inbox, mentions, archived } = result.current;
    return [holds(inbox), holds(mentions), holds(archived)];
  };
  expect(places()).toEqual([true, true, false]);

  await fail({ path: '/archive', method: 'POST', status: 422 });
  const giveAnswer = hold('POST', '/archive');
  let request: Promise<unknown>;
  act(() => {
    request = result.current.archiveNotification({ notificationId: id }).catch(() => 'refused');
  });
  await waitFor(() => expect(places()).toEqual([false, false, false]));
  giveAnswer();
  await act(async () => expect(await request).toBe('refused'));
  // It was marked read before the refusal.
  await waitFor(() => expect(places()).toEqual([true, true, false]));
  await waitFor(() => expect(result.current.newNotificationsCount).toBe(unread - 1));
  expect(showAlert).toHaveBeenCalledTimes(1);

  await control('recover', {});
  await act(() => result.current.archiveNotification({ notificationId: id }));
  await waitFor(() => expect(places()).toEqual([false, false, true]));
  unmount();
});
