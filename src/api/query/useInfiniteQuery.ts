import {
  hashKey,
  useInfiniteQuery as useCachedInfiniteQuery,
  type QueryFunctionContext,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
} from '@tanstack/react-query';

import { hasNoAnswer } from './noAnswer';
import { type PagedQueryData, nextPage } from './paging';
import { toQueryKey, type QueryKey } from './queryKey';
import { useFurtherPage } from './useFurtherPage';
import type { CommonOptions } from './useQuery';
import { useQueryCallbacks, type QueryCallbacks } from './useQueryCallbacks';
import { useScreen } from './useScreen';

/** `pageParam` is absent for the first page. */
type PageContext<TPageParam> = Omit<QueryFunctionContext, 'pageParam'> & {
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
  | 'enabled'
  | 'meta'
  | 'initialPageParam'
  | 'getNextPageParam'
  | 'getPreviousPageParam'
> &
  QueryCallbacks<PagedQueryData<TPage>> &
  CommonOptions & {
    /** Absent: the first page is fetched without a parameter. */
    initialPageParam?: TPageParam;
    /** Absent: `page` + 1 while the last page has `has_next_page`. */
    getNextPageParam?: (lastPage: TPage, pages: TPage[]) => TPageParam | null | undefined;
    getPreviousPageParam?: (firstPage: TPage, pages: TPage[]) => TPageParam | null | undefined;
    /** How many pages a refetch asks for, from the first on. Absent: as many as are loaded. */
    pages?: number;
  };

type InfiniteQueryResult<TPage> = Pick<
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
  /** The first page failed: the screen must not say that the list is empty. */
  hasFailed: boolean;
  /** The next page failed to load. A list says so, and asks again for the member alone. */
  hasNextPageFailed: boolean;
  hasPreviousPageFailed: boolean;
};

/** Reads a list page by page; `flattenPages` gives its entries. */
export function useInfiniteQuery<TPage, TPageParam = number>(
  key: QueryKey,
  fetcher: (context: PageContext<TPageParam>) => Promise<TPage>,
  options: InfiniteQueryOptions<TPage, TPageParam> = {},
): InfiniteQueryResult<TPage> {
  const { onSuccess, onError, onSettled, failure, ...queryOptions } = options;
  const queryKey = toQueryKey(key);
  useQueryCallbacks<PagedQueryData<TPage>>(queryKey, { onSuccess, onError, onSettled });
  const screen = useScreen([queryKey]);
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
    meta: { failure, screen },
  });

  const { getNextPageParam = nextPage, getPreviousPageParam } = queryOptions;
  const pages = query.data?.pages ?? [];
  const getName = (pageParam: unknown) => hashKey([...queryKey, pageParam]);
  const next = useFurtherPage(
    query.hasNextPage ? getName(getNextPageParam(pages.at(-1)!, pages)) : undefined,
    query.fetchNextPage,
  );
  const previous = useFurtherPage(
    query.hasPreviousPage ? getName(getPreviousPageParam?.(pages[0]!, pages)) : undefined,
    query.fetchPreviousPage,
  );

  return {
    data: query.data,
    error: query.error,
    fetchNextPage: next.fetch,
    fetchPreviousPage: previous.fetch,
    hasFailed: hasNoAnswer(query),
    hasNextPage: query.hasNextPage,
    hasNextPageFailed: next.hasFailed,
    hasPreviousPage: query.hasPreviousPage,
    hasPreviousPageFailed: previous.hasFailed,
    isError: query.isError,
    isFetching: query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isFetchingPreviousPage: query.isFetchingPreviousPage,
    isLoading: query.isLoading,
    isRefetching: query.isRefetching,
    refetch: query.refetch,
  };
}
