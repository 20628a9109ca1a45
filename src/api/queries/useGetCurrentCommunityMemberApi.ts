import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { CommunityMember } from '@/api/records/session';
import { getCurrentCommunityMemberUrl } from '@/api/urls/session';
import { useCommunityContext } from '@/contexts/CommunityContext';

type Options = {
  enabled?: boolean;
  onSuccess?: (member: CommunityMember) => void;
  onError?: (error: Error) => void;
};

/** The signed-in user's member record in the current community. */
export function useGetCurrentCommunityMemberApi({
  enabled = true,
  onSuccess,
  onError,
}: Options = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, refetch, isLoading } = useQuery(
    ['get-current-community-member', communityId],
    ({ signal }) =>
      fetchRequest<CommunityMember>(
        getCurrentCommunityMemberUrl({ communityId }),
        { signal },
        true,
      ),
    { enabled: enabled && Boolean(communityId), onSuccess, onError },
  );
  return { data, refetch, isLoading };
}
