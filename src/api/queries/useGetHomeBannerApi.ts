import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { Space } from '@/api/records/space';
import { getHomeBannerUrl } from '@/api/urls/home';
import { useCommunityContext } from '@/contexts/CommunityContext';

/** The home space, which carries the welcome banner. */
export function useGetHomeBannerApi({ enabled = false }: { enabled?: boolean }) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, isLoading, refetch, isRefetching } = useQuery(
    ['get-home-banner', communityId],
    ({ signal }) => fetchRequest<Space>(getHomeBannerUrl({ communityId }), { signal }, true),
    { enabled: enabled && Boolean(communityId) },
  );
  return { homeBanner: data, isLoading, refetch, isRefetching };
}
