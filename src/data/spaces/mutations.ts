/*
 * Hooks for two changes on the server, each followed by a refetch of the cached queries that the
 * change makes out of date: the list of spaces after an invitation, the unread counts after
 * reading. The refetches are started but not awaited, so a caller's promise settles without
 * waiting for the fresh data.
 */
import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getJoinSpaceWithInvitationToken, getMarkAllContentAsReadUrl } from '@/api/urls/spaces';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { SPACES_KEY, UNREAD_SPACES_KEY } from './keys';

type JoinAnswer = { redirect_to_space_id?: number | null };

/** Accepts an invitation in the current community. */
export function useJoinSpaceWithInvitationToken() {
  // Without a current community the id is 0, so the hook can still render; an invitation needs a
  // community to be accepted in.
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { mutateAsync, isLoading } = useMutation(
    ({ invitationToken }: { invitationToken: string }) =>
      fetchRequest<JoinAnswer>(
        getJoinSpaceWithInvitationToken({ communityId, invitationToken }),
        { method: 'POST' },
        true,
      ),
    { onSuccess: () => void apiClient.refetchQueries([SPACES_KEY, communityId]) },
  );
  return { joinSpaceWitInvitationToken: mutateAsync, isLoading };
}

/**
 * `spaceMemberId` is the id of the membership, not of the space, although the request names its
 * type `space`.
 */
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
          isSilent: true,
        },
        true,
      ),
    {
      // The request goes to the community in `membership`, the refetch to the one the hook was
      // given. Both must be the same for the new counts to show.
      onSuccess: () => void apiClient.refetchQueries([UNREAD_SPACES_KEY, shownCommunityId]),
    },
  );
  return { markAllContentAsRead: mutateAsync, isLoading };
}
