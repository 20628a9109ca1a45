import { useEffect } from 'react';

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

  useEffect(() => {
    if (!communityId) return;
    getStorageData<KeptFeed>(KEY).then(
      (kept) => kept?.communityId === communityId && restore(kept),
      (error) => console.warn('Error loading the home feed:', error),
    );
  }, [communityId]);

  useStoredCopy(KEY, communityId && firstPage?.records ? { communityId, page: firstPage } : null);
}

function restore({ communityId, page }: KeptFeed) {
  const key = toQueryKey(['get-home', communityId, undefined]);
  if (queryClient.getQueryData(key)) return;
  // As old as can be, so that nobody takes it for an answer of the server.
  queryClient.setQueryData(key, { pages: [page], pageParams: [undefined] }, { updatedAt: 0 });
}
