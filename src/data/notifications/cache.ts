import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';
import { flattenPages, type PagedQueryData, type PagedResponse } from '@/api/query/paging';
import { patchRecord } from '@/api/query/patchRecord';
import { UNREAD_SPACES_KEY } from '@/data/spaces/keys';
import type { SpaceNotificationDetail } from '@/data/spaces/records';

import { NOTIFICATIONS_KEY, NEW_NOTIFICATIONS_KEY } from './keys';
import type { NewNotificationsCount, Notification, NotificationGroup } from './records';

type IsMeant = (notification: Notification) => boolean;
type Counts = NewNotificationsCount & { id?: undefined };

/** Optimistic update: marks cached notifications read and lowers the badges with them. */
export function showAsRead(communityId: number, isMeant: IsMeant) {
  const counts = apiClient.getQueryData<Counts>(getCountKey(communityId)) ?? {};
  const inbox = findUnread(communityId, 'inbox').filter(isMeant);
  const mentions = findUnread(communityId, 'mentions').filter(isMeant);
  const read = Math.max(inbox.length, mentions.length);
  return [
    lowerCounts(communityId, {
      new_notifications_count: (counts.new_notifications_count ?? 0) - read,
      new_inbox_count: (counts.new_inbox_count ?? 0) - inbox.length,
      new_mentions_count: (counts.new_mentions_count ?? 0) - mentions.length,
    }),
    lowerSpaceCounts(communityId, inbox),
    markRead(communityId, isMeant),
  ];
}

export const showAllAsRead = (communityId: number) => [
  lowerCounts(communityId, {}),
  patchRecord<SpaceNotificationDetail>(
    [getSpaceCountKey(communityId)],
    () => true,
    () => ({ unread_notifications_count: 0 }),
  ),
  markRead(communityId, () => true),
];

const getCountKey = (communityId: number) => [NEW_NOTIFICATIONS_KEY, communityId];
const getSpaceCountKey = (communityId: number) => [UNREAD_SPACES_KEY, communityId];

const markRead = (communityId: number, isMeant: IsMeant) =>
  patchRecord<Notification>([[NOTIFICATIONS_KEY, communityId]], isMeant, ({ read_at }) => ({
    read_at: read_at || new Date().toISOString(),
  }));

/** The unread notifications of the loaded pages of one list. */
function findUnread(communityId: number, group: NotificationGroup) {
  const key = [NOTIFICATIONS_KEY, communityId, group];
  const pages = apiClient.getQueryData<PagedQueryData<PagedResponse<Notification>>>(key);
  return flattenPages(pages).filter((one) => one && !one.read_at);
}

/** Idempotent: lowers the badges to these counts, as a newer answer may include the change. */
const lowerCounts = (communityId: number, counts: Counts) =>
  patchRecord<Counts>(
    [getCountKey(communityId)],
    () => true,
    (now) => ({
      new_notifications_count: lower(now.new_notifications_count, counts.new_notifications_count),
      new_inbox_count: lower(now.new_inbox_count, counts.new_inbox_count),
      new_mentions_count: lower(now.new_mentions_count, counts.new_mentions_count),
    }),
  );

function lowerSpaceCounts(communityId: number, read: Notification[]) {
  const key = getSpaceCountKey(communityId);
  const counts = new Map(
    asList(apiClient.getQueryData<SpaceNotificationDetail[]>(key)).map(
      ({ id, unread_notifications_count }) => [
        id,
        unread_notifications_count - read.filter(({ space_id }) => space_id === id).length,
      ],
    ),
  );
  return patchRecord<SpaceNotificationDetail>(
    [key],
    ({ id }) => counts.has(id),
    ({ id, unread_notifications_count: now }) => ({
      unread_notifications_count: lower(now, counts.get(id)),
    }),
  );
}

const lower = (now = 0, wanted = 0) => Math.max(0, Math.min(now, wanted));
