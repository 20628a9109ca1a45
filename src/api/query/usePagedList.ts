import { fetchRequest, type RequestOptions } from '@/api/fetchRequest';

import { hasNoAnswer } from './noAnswer';
import { type PagedResponse, flattenPages, withoutRepeats } from './paging';
import type { QueryKey } from './queryKey';
import { useInfiniteQuery, type InfiniteQueryOptions } from './useInfiniteQuery';

export type PagedListOptions<T> = InfiniteQueryOptions<PagedResponse<T>, number> & {
  /** For lists that are no plain GET. */
  request?: RequestOptions;
};

/**
 * A refetch asks for every page that is held, one after the other. Nobody who comes back to the app
 * wants hundreds of them: far down in a list the member sees what they have read.
 */
const isShort = ({ state }: { state: { data?: { pages: unknown[] } } }) =>
  (state.data?.pages.length ?? 0) <= 5;

/** A list of the platform, page by page; `records` are the loaded entries that have an id, each once. */
export function usePagedList<T extends { id?: unknown }>(
  key: QueryKey,
  getUrl: (pageParam: number) => string,
  { request, ...options }: PagedListOptions<T> = {},
) {
  const query = useInfiniteQuery(
    key,
    ({ pageParam = 1, signal }) =>
      fetchRequest<PagedResponse<T>>(getUrl(pageParam), { ...request, signal }, true),
    { refetchOnWindowFocus: isShort, refetchOnReconnect: isShort, ...options },
  );
  const records = withoutRepeats(flattenPages(query.data));
  return {
    ...query,
    records,
    /** Nothing is known of the list: it must not pass for an empty one. */
    hasFailed: records.length === 0 && hasNoAnswer(query),
  };
}
