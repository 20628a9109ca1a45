/*
 * Fetches what one medium tells the member about and caches it per community and medium. The
 * community's id is made text first, and the optimistic update of these preferences has to build
 * its key from the same text to find the entry.
 */
import { getNotificationPreferences } from '@/api/urls/notifications';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { NotificationMedium, NotificationPreferences } from './records';

/** What the member is told about by one medium. */
export function useGetNotificationPreferences({ medium }: { medium: NotificationMedium }) {
  const communityId = String(useCommunityId());
  const { data, isLoading, refetch, isRefetching } = useCommunityQuery<NotificationPreferences>(
    ['get-notifications-preferences', medium],
    () => getNotificationPreferences({ communityId, medium }),
    { communityId, enabled: Boolean(medium) },
  );
  return { data, isLoading, refetch, isRefetching };
}
