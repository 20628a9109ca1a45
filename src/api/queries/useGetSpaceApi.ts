import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { Space } from '@/api/records/space';
import { getSpaceUrl } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';

/** The id keeps the caller's type: it is part of the key under which others patch the space. */
export function useGetSpaceApi(spaceId: number | string | null | undefined) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-space', communityId, spaceId],
    ({ signal }) => fetchRequest<Space>(getSpaceUrl({ communityId, spaceId }), { signal }, true),
    { retry: 1, enabled: Boolean(communityId && spaceId) },
  );
  return { space: data, isLoading, refetch, isRefetching };
}
