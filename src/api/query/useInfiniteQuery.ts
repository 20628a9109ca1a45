import {
  useInfiniteQuery as useCachedInfiniteQuery,
  type QueryFunctionContext,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
} from '@tanstack/react-query';

import type { PagedQueryData } from '@/api/records/paging';

import { nextPage } from './pages';
import { toQueryKey, type QueryKey } from './queryKey';
import { useQueryCallbacks, type QueryCallbacks } from './useQueryCallbacks';

type Data<TPage, TPageParam> = PagedQueryData<TPage, TPageParam | undefined>;

/** `pageParam` is absent for the first page. */
export type PageContext<TPageParam> = Omit<QueryFunctionContext, 'pageParam'> & {
  pageParam?: TPageParam;
};

export type InfiniteQueryOptions<TPage, TPageParam> = Omit<
  UseInfiniteQueryOptions<
    TPage,
    Error,
    Data<TPage, TPageParam>,
    readonly unknown[],
    TPageParam | undefined
  >,
  | 'queryKey'
  | 'queryFn'
  | 'select'
  | 'initialPageParam'
  | 'getNextPageParam'
  | 'getPreviousPageParam'
> &
  QueryCallbacks<Data<TPage, TPageParam>> & {
    /** Absent: the first page is fetched without a parameter. */
    initialPageParam?: TPageParam;
    /** Absent: `page` + 1 while the last page has `has_next_page`. */
    getNextPageParam?: (lastPage: TPage, pages: TPage[]) => TPageParam | null | undefined;
    getPreviousPageParam?: (firstPage: TPage, pages: TPage[]) => TPageParam | null | undefined;
  };

export type InfiniteQueryResult<TPage, TPageParam = number> = Pick<
  UseInfiniteQueryResult<Data<TPage, TPageParam>>,
  | 'data'
  | 'error'
  | 'fetchNextPage'
  | 'fetchPreviousPage'
  | 'hasNextPage'
  | 'hasPreviousPage'
  | 'isError'
  | 'isFetching'
  | 'isFetchingNextPage'
  | 'isFetchingPreviousPage'
  | 'isLoading'
  | 'isRefetching'
  | 'refetch'
>;

/** Reads a list page by page; `flattenPages` gives its entries. */
export function useInfiniteQuery<TPage, TPageParam = number>(
  key: QueryKey,
  fetcher: (context: PageContext<TPageParam>) => Promise<TPage>,
  options: InfiniteQueryOptions<TPage, TPageParam> = {},
): InfiniteQueryResult<TPage, TPageParam> {
  const { onSuccess, onError, onSettled, ...queryOptions } = options;
  const queryKey = toQueryKey(key);
  useQueryCallbacks<Data<TPage, TPageParam>>(queryKey, { onSuccess, onError, onSettled });
  return useCachedInfiniteQuery<
    TPage,
    Error,
    Data<TPage, TPageParam>,
    readonly unknown[],
    TPageParam | undefined
  >({
    initialPageParam: undefined,
    getNextPageParam: nextPage as (page: TPage) => TPageParam | undefined,
    ...queryOptions,
    queryKey,
    queryFn: fetcher as (context: QueryFunctionContext) => Promise<TPage>,
  });
}
