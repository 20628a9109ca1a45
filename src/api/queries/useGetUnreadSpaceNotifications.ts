import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { SpaceNotificationDetail } from '@/api/records/space';
import { getUnreadSpaceNotificationsUrl } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';

import { asList } from './asList';

/** What is unread in each space. */
export function useGetUnreadSpaceNotifications(
  { enabled }: { enabled?: boolean } = { enabled: true },
) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading, refetch } = useQuery(
    ['get-unread-space-notifications', communityId],
    ({ signal }) =>
      fetchRequest<SpaceNotificationDetail[]>(
        getUnreadSpaceNotificationsUrl({ communityId }),
        { signal },
        true,
      ),
    { enabled: Boolean(enabled && communityId) },
  );
  const details = asList(data);
  const sum = (field: 'unread_notifications_count' | 'unread_content_count') =>
    details.reduce((total, detail) => total + (detail[field] ?? 0), 0);
  return {
    totalUnreadNotificationsCount: sum('unread_notifications_count'),
    totalUnreadContentCount: sum('unread_content_count'),
    spaceNotificationsObject:
      data && Object.fromEntries(details.map((detail) => [detail.id, detail])),
    isLoading,
    refetch,
  };
}
