import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { getNewNotificationsCountUrl } from '@/api/urls/notifications';

import { useCommunityId } from './useCommunityId';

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
