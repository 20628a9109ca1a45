import { fetchRequest, type RequestOptions } from '@/api/fetchRequest';
import { hasRecords } from '@/api/isAnswer';

import { fetchToHeldEnd } from './fetchToHeldEnd';
import { type PagedResponse, flattenPages, withoutRepeats } from './paging';
import type { QueryKey } from './queryKey';
import { useInfiniteQuery, type InfiniteQueryOptions } from './useInfiniteQuery';

export type PagedListOptions<T> = InfiniteQueryOptions<PagedResponse<T>, number> & {
  /** For lists that are no plain GET. */
  request?: RequestOptions;
};

/** A list of the platform, page by page; `records` are the loaded entries that have an id, each once. */
export function usePagedList<T extends { id?: unknown }>(
  key: QueryKey,
  getUrl: (pageParam: number) => string,
  { request, ...options }: PagedListOptions<T> = {},
) {
  const query = useInfiniteQuery(
    key,
    ({ pageParam = 1, signal, client, queryKey }) =>
      fetchToHeldEnd(
        () => client.getQueryState(queryKey),
        pageParam,
        (page) =>
          fetchRequest<PagedResponse<T>>(
            getUrl(page),
            { ...request, signal, isAnswer: hasRecords },
            true,
          ),
      ),
    options,
  );
  return { ...query, records: withoutRepeats(flattenPages(query.data)) };
}
