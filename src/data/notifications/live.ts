import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import { COUNT_KEYS, refetchNotificationCounts } from './refetchNotificationCounts';

/** Lets the badges follow what happens while the app is open, also on the member's other devices. */
export function useLiveCounts() {
  const communityId = useCommunityId();
  useWebsocket({
    channel: 'NotificationChannel',
    feeds: COUNT_KEYS.map((name) => [name, communityId]),
    // A notification came, was read or was archived.
    onMessageReceived: () => refetchNotificationCounts(communityId),
  });
}
