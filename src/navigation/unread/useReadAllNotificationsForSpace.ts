import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { getMarkAllNotificationsAsReadUrl } from '@/api/urls/notifications';

import { refetchNotificationCounts } from './refetchNotificationCounts';
import { useCommunityId } from './useCommunityId';

/** Marks the notifications of one space read. */
export function useReadAllNotificationsForSpace(ofCommunity?: number) {
  const communityId = useCommunityId(ofCommunity);

  const { mutateAsync, isLoading } = useMutation(
    ({ spaceId }: { spaceId: number }) =>
      fetchRequest(
        getMarkAllNotificationsAsReadUrl({ communityId }),
        {
          method: 'POST',
          body: JSON.stringify({ parent_notifiable: { id: spaceId, type: 'space' } }),
        },
        true,
      ),
    {
      onSuccess: () => refetchNotificationCounts(communityId),
    },
  );
  return { markNotificationsAsReadForSpace: mutateAsync, isLoading };
}
