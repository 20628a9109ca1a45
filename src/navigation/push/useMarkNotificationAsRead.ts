/*
 * Marks one notification as read on the server, then brings the list and the counts of its
 * community up to date. Nothing is refetched when the request fails.
 */
import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getMarkNotificationAsReadUrl } from '@/api/urls/notifications';

import { refetchNotificationCounts } from '../unread/refetchNotificationCounts';

type ReadNotification = { communityId: string; notificationId: number | string };

export function useMarkNotificationAsRead() {
  const { mutateAsync, isLoading } = useMutation(
    (notification: ReadNotification) =>
      fetchRequest(getMarkNotificationAsReadUrl(notification), { method: 'POST' }, true),
    {
      // The community id arrives as text, but the list's query key holds a number, so '5' has to
      // become 5 to match.
      onSuccess(_answer, { communityId }) {
        // A tapped notification may belong to another community than the one in view.
        void apiClient.refetchQueries(['get-notifications', Number(communityId)]);
        refetchNotificationCounts(Number(communityId));
      },
    },
  );
  return { markAsRead: mutateAsync, isLoading };
}
