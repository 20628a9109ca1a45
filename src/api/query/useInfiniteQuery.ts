import {
  useInfiniteQuery as useCachedInfiniteQuery,
  useQueryClient,
  type QueryFunctionContext,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
} from '@tanstack/react-query';

import { type PagedQueryData, nextPage } from './paging';
import { toQueryKey, type QueryKey } from './queryKey';
import { useQueryCallbacks, type QueryCallbacks } from './useQueryCallbacks';

/** `pageParam` is absent for the first page. */
export type PageContext<TPageParam> = Omit<QueryFunctionContext, 'pageParam'> & {
  pageParam?: TPageParam;
};

export type InfiniteQueryOptions<TPage, TPageParam> = Omit<
  UseInfiniteQueryOptions<
    TPage,
    Error,
    PagedQueryData<TPage>,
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
  QueryCallbacks<PagedQueryData<TPage>> & {
    /** Absent: the first page is fetched without a parameter. */
    initialPageParam?: TPageParam;
    /** Absent: `page` + 1 while the last page has `has_next_page`. */
    getNextPageParam?: (lastPage: TPage, pages: TPage[]) => TPageParam | null | undefined;
    getPreviousPageParam?: (firstPage: TPage, pages: TPage[]) => TPageParam | null | undefined;
  };

export type InfiniteQueryResult<TPage> = Pick<
  UseInfiniteQueryResult<PagedQueryData<TPage>>,
  | 'data'
  | 'error'
  | 'hasNextPage'
  | 'hasPreviousPage'
  | 'isError'
  | 'isFetching'
  | 'isFetchingNextPage'
  | 'isFetchingPreviousPage'
  | 'isLoading'
  | 'isRefetching'
  | 'refetch'
> & {
  fetchNextPage: () => Promise<unknown>;
  fetchPreviousPage: () => Promise<unknown>;
};

/** Reads a list page by page; `flattenPages` gives its entries. */
export function useInfiniteQuery<TPage, TPageParam = number>(
  key: QueryKey,
  fetcher: (context: PageContext<TPageParam>) => Promise<TPage>,
  options: InfiniteQueryOptions<TPage, TPageParam> = {},
): InfiniteQueryResult<TPage> {
  const { onSuccess, onError, onSettled, ...queryOptions } = options;
  const queryKey = toQueryKey(key);
  useQueryCallbacks<PagedQueryData<TPage>>(queryKey, { onSuccess, onError, onSettled });
  const client = useQueryClient();
  const query = useCachedInfiniteQuery<
    TPage,
    Error,
    PagedQueryData<TPage>,
    readonly unknown[],
    TPageParam | undefined
  >({
    initialPageParam: undefined,
    getNextPageParam: nextPage as (page: TPage) => TPageParam | undefined,
    ...queryOptions,
    queryKey,
    queryFn: fetcher as (context: QueryFunctionContext) => Promise<TPage>,
  });

  // A list reports its end several times. Another page may replace a refetch that is under way,
  // but never a page that is on its way already: that request would start again each time.
  const getFetchOptions = () => {
    const state = client.getQueryState(queryKey);
    return { cancelRefetch: !(state?.fetchStatus === 'fetching' && state.fetchMeta?.fetchMore) };
  };

  return {
    data: query.data,
    error: query.error,
    fetchNextPage: () => query.fetchNextPage(getFetchOptions()),
    fetchPreviousPage: () => query.fetchPreviousPage(getFetchOptions()),
    hasNextPage: query.hasNextPage,
    hasPreviousPage: query.hasPreviousPage,
    isError: query.isError,
    isFetching: query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isFetchingPreviousPage: query.isFetchingPreviousPage,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching,
    refetch: query.refetch,
  };
}
