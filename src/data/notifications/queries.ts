import { getNotifications, getNewNotificationsCountUrl } from '@/api/urls/notifications';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { NewNotificationsCount, Notification, NotificationGroup } from './records';

type Options = { notificationGroup: NotificationGroup; enabled?: boolean };

export function useNotificationsApi({ notificationGroup, enabled = true }: Options) {
  const { records, ...list } = useCommunityList<Notification>(
    ['get-notifications', notificationGroup],
    (communityId, pageParam) => getNotifications({ communityId, pageParam, notificationGroup }),
    { enabled },
  );
  return { notifications: records, ...list };
}

export function useGetNewNotificationsCount(ofCommunity?: number) {
  const { data, refetch } = useCommunityQuery<NewNotificationsCount>(
    ['get-new-notifications-count'],
    (communityId) => getNewNotificationsCountUrl({ communityId }),
    { communityId: ofCommunity },
  );
  return {
    newNotificationsCount: data?.new_notifications_count ?? 0,
    newMentionsCount: data?.new_mentions_count ?? 0,
    newInboxCount: data?.new_inbox_count ?? 0,
    unreadChatThreadsCount: data?.unread_chat_threads_count ?? 0,
    refetch,
  };
}
