import {
  useQuery as useCachedQuery,
  type QueryFunctionContext,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query';

import type { TextKey } from '@/i18n/translate';

import { toQueryKey, type QueryKey } from './queryKey';
import { useQueryCallbacks, type QueryCallbacks } from './useQueryCallbacks';
import { useScreen } from './useScreen';

export type QueryOptions<TData> = Omit<
  UseQueryOptions<TData>,
  'queryKey' | 'queryFn' | 'select' | 'enabled' | 'meta'
> &
  QueryCallbacks<TData> &
  CommonOptions;

/** When to ask again besides the usual, for who waits for a change that a page makes. */
export type RefetchOptions = { refetchOnWindowFocus?: true; refetchInterval?: number };

type QueryResult<TData> = Pick<
  UseQueryResult<TData>,
  | 'data'
  | 'isLoading'
  | 'error'
  | 'isError'
  | 'isFetching'
  | 'isFetched'
  | 'failureCount'
  | 'failureReason'
  | 'refetch'
  | 'isRefetching'
>;

export type CommonOptions = {
  enabled?: boolean;
  /** Said to the member when a request fails, once for all who use the query. */
  failure?: TextKey;
};

/**
 * Reads a server resource and keeps the answer under the key. A disabled query is not loading, and
 * `refetch` works on it too; `refetch` never rejects.
 */
export function useQuery<TData>(
  key: QueryKey,
  fetcher: (context: QueryFunctionContext) => Promise<TData>,
  options: QueryOptions<TData> = {},
): QueryResult<TData> {
  const { onSuccess, onError, onSettled, failure, ...queryOptions } = options;
  const queryKey = toQueryKey(key);
  useQueryCallbacks<TData>(queryKey, { onSuccess, onError, onSettled });
  const screen = useScreen([queryKey]);
  // Handed on as it is: the library draws a component again only for the fields that it reads.
  return useCachedQuery<TData>({
    ...queryOptions,
    queryKey,
    queryFn: fetcher,
    meta: { failure, screen },
  });
}
