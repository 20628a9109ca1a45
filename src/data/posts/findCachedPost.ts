import { flattenPages, type PagedResponse } from '@/api/query/paging';

import { findPostLists } from './cache';
import type { Post } from './records';

type Entry = Post | { pages: PagedResponse<Post>[] } | undefined;

const getPosts = (data: Entry) => (data && 'pages' in data ? flattenPages(data) : [data]);

/** A post from the feed that was fetched last, if any holds it. */
export function findCachedPost(communityId: number, postId: number): Post | undefined {
  return findPostLists(communityId)
    .sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt)
    .flatMap(({ state }) => getPosts(state.data as Entry))
    .find((post) => post?.id === postId);
}
