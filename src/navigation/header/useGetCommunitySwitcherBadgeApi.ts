import { useGetNewNotificationsCount } from '../unread/useGetNewNotificationsCount';
import { useGetUnreadChatRoomsCount } from '../unread/useGetUnreadChatRoomsCount';

/** How much is unread in one community, the current one or not. */
export function useGetCommunitySwitcherBadgeApi({ communityId }: { communityId: number }) {
  const { newNotificationsCount } = useGetNewNotificationsCount(communityId);
  const { unreadChatRoomsCount } = useGetUnreadChatRoomsCount(communityId);
  return { count: newNotificationsCount + unreadChatRoomsCount };
}
