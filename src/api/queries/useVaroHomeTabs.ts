import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import type { HomeTabsSettings } from '@/api/records/brandedApp';
import { getHomeTabsUrl } from '@/api/urls/home';
import { isBrandedApp } from '@/app/brandedApp';
import { useCommunityMemberContext } from '@/contexts/CommunityMemberContext';
import { getBrandedHomeTabs } from '@/utils/customPages/homeTabs';

/** The home tabs that a branded build's community has put together. */
export function useVaroHomeTabs({ enabled }: { enabled?: boolean } = { enabled: true }) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const { data, isLoading, isError } = useQuery(
    'homeTabs',
    ({ signal }) => fetchRequest<HomeTabsSettings>(getHomeTabsUrl(), { signal }, true),
    { enabled: isBrandedApp && Boolean(enabled && currentCommunityMember?.id) },
  );
  return { data, varoHomeTabs: getBrandedHomeTabs(data?.pages), isLoading, isError };
}
