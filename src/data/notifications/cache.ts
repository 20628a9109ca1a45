import apiClient from '@/api/query/apiClient';
import { flattenPages, type PagedQueryData, type PagedResponse } from '@/api/query/paging';
import { patchRecord } from '@/api/query/patchRecord';

import type { NewNotificationsCount, Notification, NotificationGroup } from './records';

type IsMeant = (notification: Notification) => boolean;
type Counts = NewNotificationsCount & { id?: undefined };

/** Marks cached notifications read; the badges go down with the lists, not an answer later. */
export function showAsRead(communityId: number, isMeant: IsMeant) {
  const counts = apiClient.getQueryData<Counts>(getCountKey(communityId)) ?? {};
  const inbox = countUnread(communityId, 'inbox', isMeant);
  const mentions = countUnread(communityId, 'mentions', isMeant);
  return [
    lowerCounts(communityId, {
      new_notifications_count: (counts.new_notifications_count ?? 0) - Math.max(inbox, mentions),
      new_inbox_count: (counts.new_inbox_count ?? 0) - inbox,
      new_mentions_count: (counts.new_mentions_count ?? 0) - mentions,
    }),
    markRead(communityId, isMeant),
  ];
}

export const showAllAsRead = (communityId: number) => [
  lowerCounts(communityId, {}),
  markRead(communityId, () => true),
];

const getCountKey = (communityId: number) => ['get-new-notifications-count', communityId];

const markRead = (communityId: number, isMeant: IsMeant) =>
  patchRecord<Notification>([['get-notifications', communityId]], isMeant, ({ read_at }) => ({
    read_at: read_at || new Date().toISOString(),
  }));

/** Of one list, as far as it is loaded. */
function countUnread(communityId: number, group: NotificationGroup, isMeant: IsMeant) {
  const key = ['get-notifications', communityId, group];
  const pages = apiClient.getQueryData<PagedQueryData<PagedResponse<Notification>>>(key);
  return flattenPages(pages).filter((one) => one && !one.read_at && isMeant(one)).length;
}

/** A newer answer may know of the change already: it is lowered to these counts, not by them. */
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

const lower = (now = 0, wanted = 0) => Math.max(0, Math.min(now, wanted));
