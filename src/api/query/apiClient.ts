import type {
  FetchQueryOptions,
  Query,
  QueryFunctionContext,
  Updater,
} from '@tanstack/react-query';

import { isUncertain } from '../lostAnswer';
import { fetchAgain, followEvent } from './fetchAgain';
import { queryClient } from './queryClient';
import { beginsWith, toQueryKey, type QueryKey } from './queryKey';

type PrefetchOptions<TData> = Omit<FetchQueryOptions<TData>, 'queryKey' | 'queryFn'>;

function matching(filter: QueryKey) {
  return {
    predicate: (query: { queryKey: readonly unknown[] }) => beginsWith(query.queryKey, filter),
  };
}

/** The library's own refetch skips disabled queries and fails on entries that were only set by key. */
function canFetchAgain(query: Query) {
  const users = [query, ...query.observers];
  return (query.isFetched() || query.promise) && users.some(({ options }) => options.queryFn);
}

const findFetched = (filter: QueryKey) =>
  queryClient.getQueryCache().findAll(matching(filter)).filter(canFetchAgain);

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
  invalidateQueries(filter: QueryKey) {
    return queryClient.invalidateQueries(matching(filter));
  },

  /**
   * Throttled refetch for live events, which come in bursts. Entries out of sight wait until they
   * are seen.
   */
  followEvent(filter: QueryKey) {
    findFetched(filter).forEach(followEvent);
  },

  /**
   * Refetches what screens in front show, if it is stale: the same as when the network comes back.
   */
  refreshInSight(filter: QueryKey = []) {
    for (const query of queryClient.getQueryCache().findAll(matching(filter))) query.onOnline();
  },

  /** The same for what has failed, unless it was refused: it would be again. */
  retryInSight() {
    const predicate = ({ state: { error } }: Query) => error !== null && isUncertain(error);
    for (const query of queryClient.getQueryCache().findAll({ predicate })) query.onOnline();
  },

  /** Fetches the entries again, on screen or not, and ends when all answers are there. */
  async refetchQueries(filter: QueryKey) {
    // The query reports its failures itself, and keeps its data.
    await Promise.allSettled(findFetched(filter).map(fetchAgain));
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
