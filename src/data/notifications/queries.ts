import { fetchRequest } from '@/api/fetchRequest';
import { usePagedList } from '@/api/query/usePagedList';
import { useQuery } from '@/api/query/useQuery';
import { getNotifications, getNewNotificationsCountUrl } from '@/api/urls/notifications';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { Notification, NotificationGroup } from './records';

type Options = { notificationGroup: NotificationGroup; enabled?: boolean };

export function useNotificationsApi({ notificationGroup, enabled = true }: Options) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<Notification>(
    ['get-notifications', communityId, notificationGroup],
    (pageParam) => getNotifications({ communityId, pageParam, notificationGroup }),
    { enabled: enabled && Boolean(communityId) },
  );
  return { notifications: records, ...list };
}

export type NewNotificationsCount = {
  new_notifications_count?: number;
  new_mentions_count?: number;
  new_inbox_count?: number;
  unread_chat_threads_count?: number;
};

export function useGetNewNotificationsCount(ofCommunity?: number) {
  const communityId = useCommunityId(ofCommunity);
  const { data, refetch } = useQuery(
    ['get-new-notifications-count', communityId],
    ({ signal }) =>
      fetchRequest<NewNotificationsCount>(
        getNewNotificationsCountUrl({ communityId }),
        { signal },
        true,
      ),
    { enabled: communityId !== 0 },
  );
  return {
    newNotificationsCount: data?.new_notifications_count ?? 0,
    newMentionsCount: data?.new_mentions_count ?? 0,
    newInboxCount: data?.new_inbox_count ?? 0,
    unreadChatThreadsCount: data?.unread_chat_threads_count ?? 0,
    refetch,
  };
}
