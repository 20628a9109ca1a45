import apiClient from '@/api/query/apiClient';

/** What the badges of the tabs, the spaces and the app's icon count. */
export function refetchNotificationCounts(communityId: number) {
  void apiClient.refetchQueries(['get-new-notifications-count', communityId]);
  void apiClient.refetchQueries(['get-unread-space-notifications', communityId]);
}
