import apiClient from '@/api/query/apiClient';
import { COMMENT_KEY, COMMENTS_KEY, REPLIES_KEY } from '@/data/comments/keys';
import { POST_KEY } from '@/data/posts/keys';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import { NOTIFICATIONS_KEY } from './keys';
import { useNotificationsApi } from './queries';
import type { NotificationGroup } from './records';
import { COUNT_KEYS } from './refetchNotificationCounts';

const CHANNEL = 'NotificationChannel';

/** The cached discussions that a notification may be about: the events don't say which. */
const getDiscussions = (communityId: number) => [
  [POST_KEY, communityId],
  ...[COMMENTS_KEY, COMMENT_KEY, REPLIES_KEY].map((name) => [name, communityId]),
];

/**
 * Keeps the badges current with live events, which also tell what the member does on other devices,
 * and refreshes an open discussion.
 */
export function useLiveCounts() {
  const communityId = useCommunityId();
  const counts = COUNT_KEYS.map((name) => [name, communityId]);
  useWebsocket({
    channel: CHANNEL,
    feeds: counts,
    onMessageReceived({ event }) {
      // A notification came, was read or was archived.
      counts.forEach(apiClient.followEvent);
      if (event === 'newNotification') getDiscussions(communityId).forEach(apiClient.followEvent);
    },
  });
}

const EVENTS_OF_LISTS = ['newNotification', 'notificationRead', 'notificationArchived'];

/** One list of notifications, kept current by live events. */
export function useNotificationWebSocket(options: { notificationGroup: NotificationGroup }) {
  const communityId = useCommunityId();
  const key = [NOTIFICATIONS_KEY, communityId, options.notificationGroup];
  useWebsocket({
    channel: CHANNEL,
    feeds: [key],
    onMessageReceived({ event }) {
      if (EVENTS_OF_LISTS.includes(event)) apiClient.followEvent(key);
    },
  });
  return useNotificationsApi(options);
}
