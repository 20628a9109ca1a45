import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { NotFoundError } from '@/api/RefusedError';
import {
  getMarkAllNotificationsAsReadUrl,
  getMarkNotificationAsReadUrl,
} from '@/api/urls/notifications';
import { ROOMS_KEY, UNREAD_ROOMS_KEY } from '@/data/chat/keys';
import { useCommunityId } from '@/data/session/useCommunityId';

import { showAsRead } from './cache';
import { NOTIFICATIONS_KEY } from './keys';
import { refetchNotificationCounts } from './refetchNotificationCounts';

/** Marks every notification of the community read. */
export function useReadAllNotifications(ofCommunity?: number) {
  const communityId = useCommunityId(ofCommunity);

  const { mutateAsync, isLoading } = useMutation(
    () => fetchRequest(getMarkAllNotificationsAsReadUrl({ communityId }), { method: 'POST' }, true),
    {
      optimistic: () => showAsRead(communityId, () => true),
      onSuccess() {
        void apiClient.refetchQueries([UNREAD_ROOMS_KEY, communityId]);
        void apiClient.refetchQueries([ROOMS_KEY, communityId]);
        void apiClient.refetchQueries([NOTIFICATIONS_KEY, communityId]);
        refetchNotificationCounts(communityId);
      },
    },
  );
  return { markAllNotificationsAsRead: () => mutateAsync(), isLoading };
}

/** Marks the notifications of one space read. */
export function useReadAllNotificationsForSpace(ofCommunity?: number) {
  const communityId = useCommunityId(ofCommunity);

  const { mutateAsync, isLoading } = useMutation(
    ({ spaceId }: { spaceId: number }) =>
      fetchRequest(
        getMarkAllNotificationsAsReadUrl({ communityId }),
        {
          method: 'POST',
          body: JSON.stringify({ parent_notifiable: { id: spaceId, type: 'space' } }),
          isSilent: true,
        },
        true,
      ),
    {
      onSuccess: () => refetchNotificationCounts(communityId),
    },
  );
  return { markNotificationsAsReadForSpace: mutateAsync, isLoading };
}

/** Ignores that the notification no longer exists: it leaves the lists with the next refetch. */
export function passOverGone(error: unknown) {
  if (!(error instanceof NotFoundError)) throw error;
}

type ReadNotification = { communityId: string; notificationId: number | string };

export function useMarkNotificationAsRead() {
  const { mutateAsync, isLoading } = useMutation(
    (notification: ReadNotification) =>
      fetchRequest(getMarkNotificationAsReadUrl(notification), { method: 'POST' }, true).catch(
        passOverGone,
      ),
    {
      optimistic: ({ communityId, notificationId }) =>
        showAsRead(Number(communityId), ({ id }) => id === Number(notificationId)),
      onSuccess(_answer, { communityId }) {
        // A tapped notification may belong to another community than the one in view.
        void apiClient.refetchQueries([NOTIFICATIONS_KEY, Number(communityId)]);
        refetchNotificationCounts(Number(communityId));
      },
    },
  );
  return { markAsRead: mutateAsync, isLoading };
}
