/*
 * Turns one kind of activity on or off for a medium, showing the change in the cached preferences
 * before the server confirms it. Afterwards the preferences are marked stale, so that the server's
 * version replaces the guess.
 */
import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getUpdateNotificationPreferences } from '@/api/urls/notifications';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { NotificationMedium, NotificationPreferences } from './records';

type Update = { enabled: boolean; medium: NotificationMedium; type: string };

/** Switches one kind of activity on or off for a medium. */
export function useUpdateNotificationPreferences() {
  const communityId = String(useCommunityId());
  const { mutateAsync, isLoading } = useMutation(
    (update: Update) =>
      fetchRequest(
        getUpdateNotificationPreferences({ communityId, ...update }),
        { method: 'PUT' },
        true,
      ),
    {
      // Updates of one medium go out in the order of the taps; different mediums do not hold each
      // other up.
      scope: ({ medium }) => `notifications-${medium}`,
      // Replaces the activity with the given type and leaves its neighbours as they are. A type
      // that is not in the list changes nothing.
      optimistic: ({ medium, type, enabled }) =>
        patchRecord<NotificationPreferences & { id?: undefined }>(
          [['get-notifications-preferences', communityId, medium]],
          () => true,
          ({ notification_preferences: activities = [] }) => ({
            notification_preferences: activities.map((activity) =>
              activity.type === type ? { ...activity, enabled } : activity,
            ),
          }),
        ),
      onSettled: () => void apiClient.invalidateQueries(['get-notifications-preferences']),
    },
  );
  return { updateNotificationPreferences: mutateAsync, isLoading };
}
