import type {
  FetchQueryOptions,
  InvalidateOptions,
  Query,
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

/** What has changed on the server may be missing in the first answer, too, if it is on its way. */
async function fetchAgain(query: Query) {
  const isFirst = query.state.data === undefined;
  if (isFirst) await query.promise?.catch(() => {});
  await query.fetch(undefined, { cancelRefetch: !isFirst });
}

/** The library's own refetch skips disabled queries and fails on entries that were only set by key. */
function canFetchAgain(query: Query) {
  const users = [query, ...query.observers];
  return (query.isFetched() || query.promise) && users.some(({ options }) => options.queryFn);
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

  /** Fetches the entries again, on screen or not, and ends when all answers are there. */
  async refetchQueries(filter: QueryKey) {
    const queries = queryClient.getQueryCache().findAll(matching(filter)).filter(canFetchAgain);
    // A failure is the query's own affair: it keeps its data, reports and tells its users.
    await Promise.allSettled(queries.map(fetchAgain));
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
