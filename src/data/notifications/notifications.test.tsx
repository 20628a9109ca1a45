/*
 * Renders the badge and mark-as-read hooks over a mocked `fetchRequest`, then checks the number
 * handed to the app icon and the paths and bodies that are posted. The shared `unread` object
 * plays the server: a POST sets its notifications to zero, and each answer is built from its
 * current counts. The hooks run on the app's own `queryClient`, so the cache has to be emptied
 * between tests.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { useReadAllContentForSpace } from '@/data/spaces/mutations';
import { setAppBadge } from '@/device/badge/badge';

import { useNotificationBadge } from './badges';
import { useReadAllNotifications, useReadAllNotificationsForSpace } from './mutations';

// The session's community is 3 and the tests pass 7, so a path shows which of the two a hook used.
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: { id: 3 } }),
}));
jest.mock('@/device/badge/badge', () => ({ setAppBadge: jest.fn(async () => {}) }));
jest.mock('@/api/fetchRequest');

let unread: { notifications: number; rooms: number };

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

/**
 * Lists the POST calls as pairs of path and parsed body, with the host and `/api/mobile` cut off.
 * A call without a body gives undefined as its second item.
 */
const posted = () =>
  jest
    .mocked(fetchRequest)
    .mock.calls.filter(([, options]) => options?.method === 'POST')
    .map(([url, options]) => [
      url.replace(/^.*\/api\/mobile/, ''),
      options?.body && JSON.parse(options.body),
    ]);

beforeEach(() => {
  unread = { notifications: 3, rooms: 2 };
  jest.mocked(fetchRequest).mockImplementation(async (url, options) => {
    if (options?.method === 'POST') unread.notifications = 0;
    return {
      new_notifications_count: unread.notifications,
      chat_rooms: Array.from({ length: unread.rooms }),
    };
  });
});
afterEach(() => {
  // Counts left in the cache would otherwise reach the next test. `clearAllMocks` forgets the
  // calls but keeps the implementations, so `setAppBadge` still returns a promise.
  queryClient.clear();
  jest.clearAllMocks();
});

test('the number on the icon follows what is unread', async () => {
  const { result } = renderHook(
    () => ({ ...useNotificationBadge(), ...useReadAllNotifications() }),
    { wrapper },
  );
  // 3 notifications and 2 rooms make 5. The POST clears the notifications alone, which leaves 0 +
  // 2 = 2.
  await waitFor(() => expect(setAppBadge).toHaveBeenLastCalledWith(5));
  await act(() => result.current.markAllNotificationsAsRead());
  await waitFor(() => expect(setAppBadge).toHaveBeenLastCalledWith(2));
});

test('a space is named by its id for notifications and by the membership for content', async () => {
  const { result } = renderHook(
    () => ({ ...useReadAllNotificationsForSpace(), ...useReadAllContentForSpace() }),
    { wrapper },
  );
  const place = { communityId: 7, spaceId: 9 };
  await act(() => result.current.markNotificationsAsReadForSpace(place));
  await act(() => result.current.markAllContentAsRead({ communityId: 7, spaceMemberId: 90 }));

  // The first path holds 3 although `place` says 7: that hook takes the community from the
  // session. The second takes 7 from its argument and names the membership, 90, in both path and
  // body.
  expect(posted()).toEqual([
    [
      '/v3/community/3/notifications/mark_all_as_read',
      { parent_notifiable: { id: 9, type: 'space' } },
    ],
    [
      '/v3/community/7/space_members/90/mark_as_read',
      { parent_notifiable: { id: 90, type: 'space' } },
    ],
  ]);
});
