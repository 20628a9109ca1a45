import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getMarkAllNotificationsAsReadUrl } from '@/api/urls/notifications';

import { refetchNotificationCounts } from './refetchNotificationCounts';
import { useCommunityId } from './useCommunityId';
import { useNotificationBadge } from './useNotificationBadge';

/** Marks every notification of the community read. */
export function useReadAllNotifications(ofCommunity?: number) {
  const communityId = useCommunityId(ofCommunity);
  const { refetchBadgeCount } = useNotificationBadge();

  const { mutateAsync, isLoading } = useMutation(
    () => fetchRequest(getMarkAllNotificationsAsReadUrl({ communityId }), { method: 'POST' }, true),
    {
      onSuccess() {
        void refetchBadgeCount();
        void apiClient.refetchQueries(['get-unread-chat-rooms', communityId]);
        void apiClient.refetchQueries(['get-messages', communityId]);
        void apiClient.refetchQueries(['get-notifications', communityId]);
        refetchNotificationCounts(communityId);
      },
    },
  );
  return { markAllNotificationsAsRead: () => mutateAsync(), isLoading };
}
