/*
 * Reads and changes how much of one space reaches the member by each medium. The query's entry is
 * found by community and membership, and the update patches it at once, together with the row for
 * the same space in the medium's general preferences. Both hooks turn the community's id into text
 * for the key, because query keys tell 5 from '5'.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { isEmptyAnswer } from '@/api/query/keepHeldData';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import {
  getSpaceNotificationPreferences,
  getUpdateNotificationPreferencesForSpace,
} from '@/api/urls/notifications';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { NotificationChoice, NotificationMedium, SpacePreference } from './records';

/** How much of a space reaches the member, by medium. */
export type SpaceNotificationPreferences = Record<NotificationMedium, NotificationChoice>;

const NAME = 'get-space-notification-preferences';

type Options = { spaceMemberId: number | null | undefined; enabled?: boolean };

/** Asked for anew by every page that shows them: other devices and the web site change them too. */
export function useGetSpaceNotificationPreferences({ spaceMemberId, enabled = true }: Options) {
  const communityId = String(useCommunityId());
  // With `staleTime` at 0 an answer is out of date on arrival, so a newly mounted page asks again;
  // with `gcTime` at 0 it is discarded when the last page using it goes.
  const { data, isLoading, isError, refetch, isRefetching } =
    useCommunityQuery<SpaceNotificationPreferences>(
      [NAME, spaceMemberId],
      (community) =>
        getSpaceNotificationPreferences({
          communityId: community,
          spaceMemberId: spaceMemberId ?? '',
        }),
      { communityId, enabled: enabled && Boolean(spaceMemberId), gcTime: 0, staleTime: 0 },
    );
  // Data that is already held outweighs a failed refetch: `isError` counts while there is none.
  // Held data is a failure if it is an empty answer.
  const hasFailed = data ? isEmptyAnswer(data) : isError;
  return { data, isLoading, hasFailed, refetch, isRefetching };
}

type Update = {
  choice: NotificationChoice;
  /** The member's membership of the space. */
  id: string;
  medium: NotificationMedium;
};

export function useUpdateNotificationPreferencesForSpace() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    (update: Update) =>
      fetchRequest(
        getUpdateNotificationPreferencesForSpace({ communityId, ...update }),
        { method: 'PUT' },
        true,
      ),
    {
      // Quick changes to one space and medium queue up, so the last choice made is also the last
      // one sent.
      scope: ({ id, medium }) => `space-notifications-${id}-${medium}`,
      // Two entries show the same choice and are patched together, or two pages would disagree.
      // For id '90' the first key ends in the number 90, and the second patch looks among
      // `space_preferences` for the row whose id reads '90'.
      optimistic: ({ id, medium, choice }) => [
        patchRecord<Partial<SpaceNotificationPreferences> & { id?: undefined }>(
          [[NAME, String(communityId), Number(id)]],
          () => true,
          () => ({ [medium]: choice }),
        ),
        patchRecord<SpacePreference>(
          [['get-notifications-preferences', String(communityId), medium]],
          (space) => String(space.id) === id,
          () => ({ choice }),
          { within: 'space_preferences' },
        ),
      ],
    },
  );
  return { updateNotificationPreferencesForSpace: mutateAsync, isLoading };
}
