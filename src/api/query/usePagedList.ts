import { replaceEqualDeep } from '@tanstack/react-query';

import { fetchRequest, type RequestOptions } from '@/api/fetchRequest';
import { hasRecords } from '@/api/isAnswer';

import { keepPushedOut } from './keepPushedOut';
import { type PagedQueryData, type PagedResponse, flattenPages, withoutRepeats } from './paging';
import type { QueryKey } from './queryKey';
import { useInfiniteQuery, type InfiniteQueryOptions } from './useInfiniteQuery';

export type PagedListOptions<T> = InfiniteQueryOptions<PagedResponse<T>, number> & {
  /** For lists that are no plain GET. */
  request?: RequestOptions;
};

type Pages<T> = PagedQueryData<PagedResponse<T>>;

/** A list of the platform, page by page; `records` are the loaded entries that have an id, each once. */
export function usePagedList<T extends { id?: unknown }>(
  key: QueryKey,
  getUrl: (pageParam: number) => string,
  { request, ...options }: PagedListOptions<T> = {},
) {
  const query = useInfiniteQuery(
    key,
    ({ pageParam = 1, signal }) =>
      fetchRequest<PagedResponse<T>>(
        getUrl(pageParam),
        { ...request, signal, isAnswer: hasRecords },
        true,
      ),
    {
      structuralSharing: (held, answer) =>
        replaceEqualDeep(held, keepPushedOut(held as Pages<T>, answer as Pages<T>)),
      ...options,
    },
  );
  return { ...query, records: withoutRepeats(flattenPages(query.data)) };
}
