import apiClient from '@/api/query/apiClient';

import { NEW_NOTIFICATIONS_KEY } from './keys';

/** What the badges of the tabs, the spaces and the app's icon count, and which threads are new. */
export const COUNT_KEYS = [
  NEW_NOTIFICATIONS_KEY,
  'get-unread-space-notifications',
  'get-unread-chat-threads',
];

export function refetchNotificationCounts(communityId: number) {
  for (const name of COUNT_KEYS) void apiClient.refetchQueries([name, communityId]);
}
