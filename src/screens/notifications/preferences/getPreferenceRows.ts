/*
 * Flattens the preferences into one list in which headings and entries are rows of the same array,
 * told apart by type. Three activities and two spaces give seven rows, three activities alone give
 * four.
 */
import { asList } from '@/api/query/asList';
import type {
  ActivityPreference,
  NotificationPreferences,
  SpacePreference,
} from '@/data/notifications/records';
import { t } from '@/i18n/translate';

/**
 * The prefix in each key keeps the kinds apart: activity-0 and space-0 can stand in the same list.
 * An activity's number is its position, not an id.
 */
export type PreferenceRow = { key: string } & (
  | { type: 'header'; id: string; title: string }
  | { type: 'activity'; activity: ActivityPreference }
  | { type: 'space'; space: SpacePreference }
);

const heading = (id: string, title: string): PreferenceRow => ({
  key: `header-${id}`,
  type: 'header',
  id,
  title,
});

/** A member without spaces has no second heading. */
export function getPreferenceRows(preferences: NotificationPreferences): PreferenceRow[] {
  const activities = asList(preferences.notification_preferences);
  const spaces = asList(preferences.space_preferences);
  return [
    heading('new-activity', t('notifications.preferences.newActivity')),
    ...activities.map((activity, index) => ({
      key: `activity-${index}`,
      type: 'activity' as const,
      activity,
    })),
    ...(spaces.length > 0 ? [heading('new-posts', t('notifications.preferences.newPosts'))] : []),
    ...spaces.map((space) => ({ key: `space-${space.id}`, type: 'space' as const, space })),
  ];
}
