/*
 * Builds the addresses of notifications and of the preferences for receiving them. Notifications
 * are listed, counted, marked and archived; preferences are read and changed per medium, for the
 * whole community or for one space. Changes to preferences carry the new value in the query.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

type OfNotification = InCommunity & { notificationId: Id };
type OfMedium = InCommunity & { medium: string };

/**
 * The slash before the query is part of this path, unlike in the other paged lists.
 */
export const getNotifications = ({
  communityId,
  pageParam,
  notificationGroup,
}: Paged & { notificationGroup: string }) =>
  withQuery(route`/v1/community/${communityId}/notifications/`, {
    per_page: 20,
    page: pageParam,
    notification_group: notificationGroup,
  });

export const getNewNotificationsCountUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/notifications/new_notifications_count`;

export const getMarkNotificationAsReadUrl = ({ communityId, notificationId }: OfNotification) =>
  route`/v1/community/${communityId}/notifications/${notificationId}/mark_as_read`;

export const getMarkAllNotificationsAsReadUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/notifications/mark_all_as_read`;

export const getArchiveNotificationUrl = ({ communityId, notificationId }: OfNotification) =>
  route`/v1/community/${communityId}/notifications/${notificationId}/archive`;

export const getNotificationPreferences = ({ communityId, medium }: OfMedium) =>
  route`/v3/community/${communityId}/notification_preferences/${medium}`;

/**
 * Same path as `getNotificationPreferences`, with the change added. `enabled` is in the fixed part
 * of the query because switching off must arrive as `enabled=false`; among the optional values a
 * false would be dropped.
 */
export const getUpdateNotificationPreferences = ({
  communityId,
  medium,
  enabled,
  type,
}: OfMedium & { enabled: boolean; type: string }) =>
  withQuery(route`/v3/community/${communityId}/notification_preferences/${medium}`, {
    enabled,
    type,
  });

/**
 * `space_members` stands where the other preference routes have the medium, and the id is that of
 * the membership in the space, not of the space.
 */
export const getSpaceNotificationPreferences = ({
  communityId,
  spaceMemberId,
}: InCommunity & { spaceMemberId: Id }) =>
  route`/v3/community/${communityId}/notification_preferences/space_members/${spaceMemberId}`;

/**
 * Here `id` follows `spaces/` in the path, so it is not the `spaceMemberId` that the function
 * above takes.
 */
export const getUpdateNotificationPreferencesForSpace = ({
  communityId,
  medium,
  id,
  choice,
}: OfMedium & { id: Id; choice: string }) =>
  withQuery(route`/v3/community/${communityId}/notification_preferences/${medium}/spaces/${id}`, {
    choice,
  });
