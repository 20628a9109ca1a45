/*
 * Supplies the pages of one notification group and the unread counts behind the badges. Both go
 * through the community-aware query hooks, which hand the community's id to the function that
 * builds the URL.
 */
import { isAnything } from '@/api/isAnswer';
import { getNotifications, getNewNotificationsCountUrl } from '@/api/urls/notifications';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

import { NOTIFICATIONS_KEY, NEW_NOTIFICATIONS_KEY } from './keys';
import type { NewNotificationsCount, Notification, NotificationGroup } from './records';

type Options = { notificationGroup: NotificationGroup; enabled?: boolean };

export function useNotificationsApi({ notificationGroup, enabled = true }: Options) {
  // The group is part of the key, so inbox, mentions, following and archived are each cached as a
  // list of their own.
  const { records, ...list } = useCommunityList<Notification>(
    [NOTIFICATIONS_KEY, notificationGroup],
    (communityId, pageParam) => getNotifications({ communityId, pageParam, notificationGroup }),
    { enabled },
  );
  return { notifications: records, ...list };
}

export function useGetNewNotificationsCount(ofCommunity?: number) {
  const { data, refetch } = useCommunityQuery<NewNotificationsCount>(
    [NEW_NOTIFICATIONS_KEY],
    (communityId) => getNewNotificationsCountUrl({ communityId }),
    { communityId: ofCommunity, isAnswer: isAnything },
  );
  // A missing or non-numeric count becomes 0, as does each count before the first answer.
  // `isKnown` tells such a 0 from one the server reported.
  const countOf = (name: keyof NewNotificationsCount) => Number(data?.[name]) || 0;
  return {
    isKnown: data !== undefined,
    newNotificationsCount: countOf('new_notifications_count'),
    newMentionsCount: countOf('new_mentions_count'),
    newInboxCount: countOf('new_inbox_count'),
    unreadChatThreadsCount: countOf('unread_chat_threads_count'),
    refetch,
  };
}
