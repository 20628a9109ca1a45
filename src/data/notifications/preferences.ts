/*
 * Reads and changes what the member is notified about, per medium and per space. The two queries
 * keep their answers under a name, the community and the medium or membership; the two updates
 * write the new value into those same entries before the server has answered. The keys built in
 * the updates must therefore match those of the queries part by part. A change to one space
 * touches both kinds of entry, since a medium's answer also lists the choices for spaces.
 */
import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { hasNoAnswer } from '@/api/query/noAnswer';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import {
  getNotificationPreferences,
  getSpaceNotificationPreferences,
  getUpdateNotificationPreferences,
  getUpdateNotificationPreferencesForSpace,
} from '@/api/urls/notifications';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import type {
  NotificationChoice,
  NotificationMedium,
  NotificationPreferences,
  SpacePreference,
} from './records';

/**
 * Queries and optimistic patches share these names. A patch under a differently spelled key would
 * find no entry, and the switch would not move until the next fetch.
 */
const MEDIUM_KEY = 'get-notifications-preferences';
const SPACE_KEY = 'get-space-notification-preferences';

/** What the member is told about by one medium. */
export function useGetNotificationPreferences({ medium }: { medium: NotificationMedium }) {
  const { data, isLoading, isError, refetch, isRefetching } =
    useCommunityQuery<NotificationPreferences>(
      [MEDIUM_KEY, medium],
      (communityId) => getNotificationPreferences({ communityId, medium }),
      { enabled: Boolean(medium) },
    );
  const hasFailed = hasNoAnswer({ data, isError });
  return { data, isLoading, hasFailed, refetch, isRefetching };
}

type ActivityUpdate = { enabled: boolean; medium: NotificationMedium; type: string };

/** Switches one kind of activity on or off for a medium. */
export function useUpdateNotificationPreferences() {
  const communityId = useCommunityId();
  // `communityId` comes from the session, while the update brings the medium, the type and the new
  // state, all of which go into the URL; the PUT has no body.
  const { mutateAsync, isLoading } = useMutation(
    (update: ActivityUpdate) =>
      fetchRequest(
        getUpdateNotificationPreferences({ communityId, ...update }),
        { method: 'PUT' },
        true,
      ),
    {
      // Changes to one medium share a scope and so run one after another. Two quick taps on a
      // switch reach the server in the order they were made, while push and email do not wait for
      // each other.
      scope: ({ medium }) => `notifications-${medium}`,
      // The cached answer is itself the record and has no id, hence the matcher that accepts it as
      // it is. The list is rebuilt with new objects: turning off one type replaces that activity
      // and passes the others on unchanged. An answer without a list is treated as having an empty
      // one.
      optimistic: ({ medium, type, enabled }) =>
        patchRecord<NotificationPreferences & { id?: undefined }>(
          [[MEDIUM_KEY, communityId, medium]],
          () => true,
          ({ notification_preferences: activities = [] }) => ({
            notification_preferences: activities.map((activity) =>
              activity.type === type ? { ...activity, enabled } : activity,
            ),
          }),
        ),
      // The key stops at the name, so the entries of the other mediums become stale as well. It
      // runs after success and failure alike, and nobody waits for it.
      onSettled: () => void apiClient.invalidateQueries([MEDIUM_KEY]),
    },
  );
  return { updateNotificationPreferences: mutateAsync, isLoading };
}

/** How much of a space reaches the member, by medium. */
export type SpaceNotificationPreferences = Record<NotificationMedium, NotificationChoice>;

type Options = { spaceMemberId: number | null | undefined; enabled?: boolean };

/** Never cached: other devices and the web site change them, too. */
export function useGetSpaceNotificationPreferences({ spaceMemberId, enabled = true }: Options) {
  // No request goes out while the membership is null, undefined or 0, even if the caller passes
  // `enabled`. With `gcTime` at 0 the entry is dropped once no component uses it.
  const { data, isLoading, isError, refetch, isRefetching } =
    useCommunityQuery<SpaceNotificationPreferences>(
      [SPACE_KEY, spaceMemberId],
      (communityId) => getSpaceNotificationPreferences({ communityId, spaceMemberId }),
      { enabled: enabled && Boolean(spaceMemberId), gcTime: 0, staleTime: 0 },
    );
  const hasFailed = hasNoAnswer({ data, isError });
  return { data, isLoading, hasFailed, refetch, isRefetching };
}

type SpaceUpdate = {
  choice: NotificationChoice;
  /** The member's membership of the space. */
  id: string;
  medium: NotificationMedium;
};

export function useUpdateNotificationPreferencesForSpace() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    (update: SpaceUpdate) =>
      fetchRequest(
        getUpdateNotificationPreferencesForSpace({ communityId, ...update }),
        { method: 'PUT' },
        true,
      ),
    {
      // The scope names both space and medium, so a change waits for an earlier one to the same
      // setting, not for those to other settings.
      scope: ({ id, medium }) => `space-notifications-${id}-${medium}`,
      // Choosing 'mention' for push with id '90' sets `push` in the entry of membership 90 and
      // `choice` in the row with id 90 of the push list. The id arrives as text but is a number in
      // the key and in the rows, hence `Number` on one side and `String` on the other.
      optimistic: ({ id, medium, choice }) => [
        patchRecord<Partial<SpaceNotificationPreferences> & { id?: undefined }>(
          [[SPACE_KEY, communityId, Number(id)]],
          () => true,
          () => ({ [medium]: choice }),
        ),
        patchRecord<SpacePreference>(
          [[MEDIUM_KEY, communityId, medium]],
          (space) => String(space.id) === id,
          () => ({ choice }),
          { within: 'space_preferences' },
        ),
      ],
    },
  );
  return { updateNotificationPreferencesForSpace: mutateAsync, isLoading };
}
