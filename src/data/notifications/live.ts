import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import { useNotificationsApi } from './queries';
import type { NotificationGroup } from './records';
import { COUNT_KEYS, refetchNotificationCounts } from './refetchNotificationCounts';

const CHANNEL = 'NotificationChannel';

/** Lets the badges follow what happens while the app is open, also on the member's other devices. */
export function useLiveCounts() {
  const communityId = useCommunityId();
  useWebsocket({
    channel: CHANNEL,
    feeds: COUNT_KEYS.map((name) => [name, communityId]),
    // A notification came, was read or was archived.
    onMessageReceived: () => refetchNotificationCounts(communityId),
  });
}

const EVENTS_OF_LISTS = ['newNotification', 'notificationRead', 'notificationArchived'];

/** One list of notifications, which changes as they come, are read and are archived. */
export function useNotificationWebSocket(options: { notificationGroup: NotificationGroup }) {
  const communityId = useCommunityId();
  const list = useNotificationsApi(options);
  useWebsocket({
    channel: CHANNEL,
    feeds: [['get-notifications', communityId, options.notificationGroup]],
    onMessageReceived({ event }) {
      if (EVENTS_OF_LISTS.includes(event)) void list.refetch();
    },
  });
  return list;
}
