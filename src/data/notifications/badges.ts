import { useEffect } from 'react';

import { useGetUnreadChatRoomsCount } from '@/data/chat/queries';
import { setAppBadge } from '@/device/badge/badge';

import { useGetNewNotificationsCount } from './queries';

/** How much is unread in one community, the current one or not. */
export function useGetCommunitySwitcherBadgeApi({ communityId }: { communityId: number }) {
  const { newNotificationsCount } = useGetNewNotificationsCount(communityId);
  const { unreadChatRoomsCount } = useGetUnreadChatRoomsCount(communityId);
  return { count: newNotificationsCount + unreadChatRoomsCount };
}

function showBadge(count: number) {
  setAppBadge(count).catch((error: unknown) => console.warn('Failed to set badge count', error));
}

/** Keeps the number on the app's icon equal to what is unread in the current community. */
export function useNotificationBadge() {
  const { newNotificationsCount, refetch: refetchNotifications } = useGetNewNotificationsCount();
  const { unreadChatRoomsCount, refetch: refetchChatRooms } = useGetUnreadChatRoomsCount();

  useEffect(
    () => showBadge(newNotificationsCount + unreadChatRoomsCount),
    [newNotificationsCount, unreadChatRoomsCount],
  );

  const refetchBadgeCount = async () => {
    const [notifications, chatRooms] = await Promise.all([
      refetchNotifications(),
      refetchChatRooms(),
    ]);
    showBadge(
      (notifications.data?.new_notifications_count ?? 0) +
        (chatRooms.data?.chat_rooms?.length ?? 0),
    );
  };

  return { refetchBadgeCount };
}
