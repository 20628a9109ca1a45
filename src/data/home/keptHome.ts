import type { PagedResponse } from '@/api/query/paging';
import { queryClient } from '@/api/query/queryClient';
import { toQueryKey, type QueryKey } from '@/api/query/queryKey';
import { getStorageData, setStorageData } from '@/api/storage';
import { useStoredCopy } from '@/api/usePersistentState';
import type { Post } from '@/data/posts/records';
import type { HomeTabsSettings } from '@/data/session/brandedRecords';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { onAppStateChange } from '@/device/appState/onAppStateChange';
import { getLastRatios, noteRatio } from '@/utils/pictureRatios';

import { HOME_KEY } from './keys';

const FEED_KEY = 'home-feed';
const TABS_KEY = 'home-tabs';
const RATIOS_KEY = 'picture-ratios';
const KEPT_POSTS = 15;
const KEPT_RATIOS = 300;

type KeptFeed = { communityId: number; page: PagedResponse<Post> };
type Home = { feedPage: PagedResponse<Post> | undefined; tabs: HomeTabsSettings | undefined };

/**
 * Stale-while-revalidate across starts: stores the top of the home feed and the tabs of a branded
 * build on the device. The next start shows them until the server answers.
 */
export function useKeptHome({ feedPage, tabs }: Home) {
  const communityId = useCommunityContext().currentCommunity?.id;
  // A refetched page follows what new posts have pushed off it, and a start needs only its top.
  const records = feedPage?.records?.slice(0, KEPT_POSTS);
  useStoredCopy(
    FEED_KEY,
    communityId && records ? { communityId, page: { ...feedPage, records } } : null,
  );
  useStoredCopy(TABS_KEY, tabs?.pages && tabs);
}

/**
 * Puts what the last run stored into the query cache. It includes the proportions of pictures, so
 * that covers have their height at once.
 */
export async function restoreHome() {
  const [feed, tabs, ratios] = await Promise.all([
    getStorageData<KeptFeed>(FEED_KEY),
    getStorageData<HomeTabsSettings>(TABS_KEY),
    getStorageData<[string, number][]>(RATIOS_KEY),
  ]);
  ratios?.forEach(([address, ratio]) => noteRatio(ratio, address));
  // Proportions are known only once the pictures have loaded, so they are stored when the app is
  // left.
  onAppStateChange((isInFront) => {
    if (!isInFront) void setStorageData(RATIOS_KEY, getLastRatios(KEPT_RATIOS)).catch(() => {});
  });
  if (tabs) restore('homeTabs', tabs);
  if (!feed) return;
  restore([HOME_KEY, feed.communityId, undefined], {
    pages: [feed.page],
    pageParams: [undefined],
  });
}

function restore(key: QueryKey, data: unknown) {
  const queryKey = toQueryKey(key);
  if (queryClient.getQueryData(queryKey)) return;
  // Marked as stale, so that it is refetched.
  queryClient.setQueryData(queryKey, data, { updatedAt: 0 });
}

/**
 * A feed that the last run has left counts as never updated and begins anew, which is the fastest. Who
 * has scrolled reads in it: from then on its refetch keeps what it holds.
 */
export function keepPlaceInFeed(communityId: number) {
  const queryKey = toQueryKey([HOME_KEY, communityId, undefined]);
  const feed = queryClient.getQueryCache().find({ queryKey });
  // Nothing else of its state changes: what has failed is still asked for again.
  if (feed?.state.data && !feed.state.dataUpdatedAt) feed.setState({ dataUpdatedAt: 1 });
}
