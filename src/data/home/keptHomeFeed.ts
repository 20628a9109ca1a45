import type { PagedResponse } from '@/api/query/paging';
import { queryClient } from '@/api/query/queryClient';
import { toQueryKey } from '@/api/query/queryKey';
import { getStorageData } from '@/api/storage';
import { useStoredCopy } from '@/api/usePersistentState';
import type { Post } from '@/data/posts/records';
import { useCommunityContext } from '@/data/session/CommunityContext';

const KEY = 'home-feed';

type KeptFeed = { communityId: number; page: PagedResponse<Post> };

/** Keeps the top of the home feed on the device: the next start shows it until the server answers. */
export function useKeptHomeFeed(firstPage: PagedResponse<Post> | undefined) {
  const communityId = useCommunityContext().currentCommunity?.id;
  useStoredCopy(KEY, communityId && firstPage?.records ? { communityId, page: firstPage } : null);
}

/** Puts the feed of the last run to where the home screen looks for it. */
export async function restoreHomeFeed() {
  const kept = await getStorageData<KeptFeed>(KEY);
  if (!kept) return;
  const key = toQueryKey(['get-home', kept.communityId, undefined]);
  if (queryClient.getQueryData(key)) return;
  // As old as can be, so that nobody takes it for an answer of the server.
  queryClient.setQueryData(key, { pages: [kept.page], pageParams: [undefined] }, { updatedAt: 0 });
}
