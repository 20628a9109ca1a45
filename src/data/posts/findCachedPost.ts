import { flattenPages, type PagedResponse } from '@/api/query/paging';
import { queryClient } from '@/api/query/queryClient';
import { beginsWith } from '@/api/query/queryKey';

import type { Post } from './records';

/** The queries whose answers hold whole posts. */
const SOURCES = [
  'get-home',
  'get-posts',
  'get-posts-by-member-id',
  'get-all-events',
  'get-post-by-slug',
];

type Entry = Post | { pages: PagedResponse<Post>[] } | undefined;

/** A post that some feed has loaded already. */
export function findCachedPost(communityId: number, postId: number): Post | undefined {
  const entries = queryClient.getQueriesData<Entry>({
    predicate: ({ queryKey }) => SOURCES.some((name) => beginsWith(queryKey, [name, communityId])),
  });
  return entries
    .flatMap(([, data]) => (data && 'pages' in data ? flattenPages(data) : (data ?? [])))
    .find((post) => post?.id === postId);
}
