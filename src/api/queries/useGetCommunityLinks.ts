import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { CommunityLink } from '@/api/records/space';
import { getCommunityLinks } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';

import { asList } from './asList';

export function useGetCommunityLinks({ enabled = true }: { enabled?: boolean } = {}) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading } = useQuery(
    ['get-community-links', communityId],
    ({ signal }) =>
      fetchRequest<CommunityLink[]>(getCommunityLinks({ communityId }), { signal }, true),
    { enabled: enabled && Boolean(communityId) },
  );
  return { links: data && asList(data), isLoading };
}
