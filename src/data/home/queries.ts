import { fetchRequest } from '@/api/fetchRequest';
import { isAnything } from '@/api/isAnswer';
import { eachMinuteInSight } from '@/api/query/inSight';
import { retryUpTo } from '@/api/query/retries';
import { useQuery } from '@/api/query/useQuery';
import { getHomeBannerUrl, getHomeTabsUrl, getHomeUrl, getLiveBannersUrl } from '@/api/urls/home';
import { isBrandedApp } from '@/config/brandedApp';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import type { Post } from '@/data/posts/records';
import type { HomeTabsSettings } from '@/data/session/brandedRecords';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import {
  useCommunityList,
  useCommunityQuery,
  useCommunityRecord,
} from '@/data/session/useCommunityQuery';
import type { Space } from '@/data/spaces/records';

import { getBrandedHomeTabs } from './homeTabs';
import { HOME_KEY, LIVE_BANNERS_KEY } from './keys';

type Options = { sort?: string; enabled?: boolean; onSuccess?: () => void };

/** The home feed, without posts of blocked members. */
export function useGetHomeApi({ sort, enabled = true, onSuccess }: Options = {}) {
  const { isPostFromBlockedUser } = useBlockedUsersContext();
  const { records, ...list } = useCommunityList<Post>(
    [HOME_KEY, sort],
    (communityId, pageParam) => getHomeUrl({ communityId, pageParam, sort }),
    { retry: retryUpTo(2), enabled, onSuccess },
  );
  return { posts: records.filter(isPostFromBlockedUser), ...list };
}

/** The home space, which carries the welcome banner. */
export function useGetHomeBannerApi({ enabled = false }: { enabled?: boolean }) {
  const { data, isLoading, refetch, isRefetching } = useCommunityRecord<Space>(
    ['get-home-banner'],
    (communityId) => getHomeBannerUrl({ communityId }),
    { enabled },
  );
  return { homeBanner: data, isLoading, refetch, isRefetching };
}

export type LiveBanner = { id: number; name: string; live_at: string };

/** The community's current live room. */
export function useGetLiveBanners() {
  const { data, isLoading, refetch, isRefetching } = useCommunityQuery<{ record?: LiveBanner }[]>(
    [LIVE_BANNERS_KEY],
    (communityId) => getLiveBannersUrl({ communityId }),
    { refetchInterval: eachMinuteInSight, isAnswer: isAnything },
  );
  return { liveBannerData: data?.[0]?.record, isLoading, refetch, isRefetching };
}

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
