import type {
  FetchQueryOptions,
  InvalidateOptions,
  QueryFunctionContext,
  Updater,
} from '@tanstack/react-query';

import { queryClient } from './queryClient';
import { beginsWith, toQueryKey, type QueryKey } from './queryKey';

type PrefetchOptions<TData> = Omit<FetchQueryOptions<TData>, 'queryKey' | 'queryFn'>;

function matching(filter: QueryKey) {
  return {
    predicate: (query: { queryKey: readonly unknown[] }) => beginsWith(query.queryKey, filter),
  };
}

/** The shared cache for code that is no component. A filter stands for every key that begins with it. */
const apiClient = {
  clearCache() {
    queryClient.clear();
  },

  getQueryData<TData>(key: QueryKey): TData | undefined {
    return queryClient.getQueryData<TData>(toQueryKey(key));
  },

  setQueryData<TData>(key: QueryKey, value: Updater<TData | undefined, TData | undefined>) {
    return queryClient.setQueryData<TData>(toQueryKey(key), value);
  },

  setQueriesData<TData>(filter: QueryKey, value: Updater<TData | undefined, TData | undefined>) {
    return queryClient.setQueriesData<TData>(matching(filter), value);
  },

  /** Marks the entries stale; those on screen are fetched again. */
  invalidateQueries(filter: QueryKey, options?: InvalidateOptions) {
    return queryClient.invalidateQueries(matching(filter), options);
  },

  refetchQueries(filter: QueryKey) {
    return queryClient.refetchQueries(matching(filter));
  },

  prefetchQuery<TData>(
    key: QueryKey,
    fetcher: (context: QueryFunctionContext) => Promise<TData>,
    options?: PrefetchOptions<TData>,
  ) {
    return queryClient.prefetchQuery({ ...options, queryKey: toQueryKey(key), queryFn: fetcher });
  },
};

export default apiClient;
