import apiClient from '@/api/query/apiClient';
import { UNREAD_THREADS_KEY } from '@/data/chat/keys';
import { UNREAD_SPACES_KEY } from '@/data/spaces/keys';

import { NEW_NOTIFICATIONS_KEY } from './keys';

/** What the badges of the tabs, the spaces and the app's icon count, and which threads are new. */
export const COUNT_KEYS = [NEW_NOTIFICATIONS_KEY, UNREAD_SPACES_KEY, UNREAD_THREADS_KEY];

export function refetchNotificationCounts(communityId: number) {
  for (const name of COUNT_KEYS) void apiClient.refetchQueries([name, communityId]);
}
