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
  const notifications = useGetNewNotificationsCount();
  const chatRooms = useGetUnreadChatRoomsCount();

  const count = notifications.newNotificationsCount + chatRooms.unreadChatRoomsCount;
  const isKnown = notifications.isKnown && chatRooms.isKnown;
  // A badge of 0 removes all of the app's notifications from the phone, so wait until the platform
  // has said that nothing is unread.
  useEffect(() => {
    if (isKnown) showBadge(count);
  }, [isKnown, count]);

  const refetchBadgeCount = () => Promise.all([notifications.refetch(), chatRooms.refetch()]);

  return { refetchBadgeCount };
}
