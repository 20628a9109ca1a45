/*
 * Archives a notification with two requests, first marking it read and then moving it. The cached
 * lists change at once: the notification is shown as read and taken out of the open groups.
 * Whatever the outcome, the lists and the counts are then fetched again.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { alertRefusal } from '@/api/sayRefusal';
import { getArchiveNotificationUrl, getMarkNotificationAsReadUrl } from '@/api/urls/notifications';
import { useCommunityId } from '@/data/session/useCommunityId';

import { showAsRead } from './cache';
import { NOTIFICATIONS_KEY } from './keys';
import { passOverGone } from './mutations';
import type { Notification, NotificationGroup } from './records';
import { refetchNotificationCounts } from './refetchNotificationCounts';

/**
 * The groups an archived notification has to leave. 'archived' is absent because the refetch
 * brings the notification in there.
 */
const OPEN_GROUPS: NotificationGroup[] = ['inbox', 'mentions', 'following'];

/** Moves a notification to the archive as an optimistic update. Everything there counts as read. */
export function useArchiveNotificationsApi() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    async ({ notificationId }: { notificationId: number }) => {
      const notification = { communityId, notificationId };
      // Strictly in turn, each with its own catch: an error that `passOverGone` swallows on the
      // first request still lets the second go out, while one it throws again stops the archiving.
      for (const getUrl of [getMarkNotificationAsReadUrl, getArchiveNotificationUrl]) {
        await fetchRequest(getUrl(notification), { method: 'POST' }, true).catch(passOverGone);
      }
    },
    {
      optimistic: ({ notificationId }) => [
        showAsRead(communityId, ({ id }) => id === notificationId),
        removeRecord<Notification>(
          OPEN_GROUPS.map((group) => [NOTIFICATIONS_KEY, communityId, group]),
          notificationId,
        ),
      ],
      refusal: false,
      onError: (error) => alertRefusal(error, 'errors.unableToArchiveNotification'),
      // Also after a refusal: the notification may have been marked read before it.
      onSettled() {
        // Naming no group, this key covers the archived list as well as the open ones.
        void apiClient.refetchQueries([NOTIFICATIONS_KEY, communityId]);
        refetchNotificationCounts(communityId);
      },
    },
  );
  return { archiveNotification: mutateAsync, isLoading };
}
