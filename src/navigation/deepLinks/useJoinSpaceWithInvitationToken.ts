/*
 * Posts an invitation token for the current community and, once that has succeeded, refetches that
 * community's list of spaces, which may have grown.
 */
import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getJoinSpaceWithInvitationToken } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';

/**
 * An answer may name no space: the id can be null or absent.
 */
type JoinAnswer = { redirect_to_space_id?: number | null };

/** Accepts an invitation in the current community. */
export function useJoinSpaceWithInvitationToken() {
  // Without a current community, both the request and the query key carry 0.
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  // `void` drops the refetch's promise, so `onSuccess` gives nothing to wait for.
  const { mutateAsync, isLoading } = useMutation(
    ({ invitationToken }: { invitationToken: string }) =>
      fetchRequest<JoinAnswer>(
        getJoinSpaceWithInvitationToken({ communityId, invitationToken }),
        { method: 'POST' },
        true,
      ),
    { onSuccess: () => void apiClient.refetchQueries(['get-spaces', communityId]) },
  );
  return { joinSpaceWitInvitationToken: mutateAsync, isLoading };
}
