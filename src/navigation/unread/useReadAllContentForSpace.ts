import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getMarkAllContentAsReadUrl } from '@/api/urls/spaces';

import { useCommunityId } from './useCommunityId';

type Membership = { communityId: number; spaceMemberId: number };

/** Marks the posts of a space read; the server knows the space by the member's membership. */
export function useReadAllContentForSpace(ofCommunity?: number) {
  const shownCommunityId = useCommunityId(ofCommunity);

  const { mutateAsync, isLoading } = useMutation(
    (membership: Membership) =>
      fetchRequest(
        getMarkAllContentAsReadUrl(membership),
        {
          method: 'POST',
          body: JSON.stringify({
            parent_notifiable: { id: membership.spaceMemberId, type: 'space' },
          }),
        },
        true,
      ),
    {
      onSuccess: () =>
        void apiClient.refetchQueries(['get-unread-space-notifications', shownCommunityId]),
    },
  );
  return { markAllContentAsRead: mutateAsync, isLoading };
}
