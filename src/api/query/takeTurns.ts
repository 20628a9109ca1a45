import type { Query, QueryCache } from '@tanstack/react-query';

const ignore = () => {};

/**
 * Dedupes refetches: one that is asked for while a request runs follows it, once for all who asked.
 * The library would cancel the running request, and where live events ask all the time no answer
 * would ever arrive. Only loading another page goes first; the refetch then starts again. Pages at
 * both ends of a list come one after the other.
 */
export function takeTurns(cache: QueryCache) {
  cache.subscribe(({ type, query }) => {
    if (type === 'added') followRunningRequest(query, () => cache.get(query.queryHash) === query);
  });
}

function followRunningRequest(query: Query, isCached: () => boolean) {
  const fetch = query.fetch.bind(query);
  const isRunning = () => query.promise !== undefined;
  const getLoadingEnd = () =>
    isRunning() ? query.state.fetchMeta?.fetchMore?.direction : undefined;

  query.fetch = async (options, { cancelRefetch, ...request } = {}) => {
    // While there is no data yet, the running request is new enough for everybody.
    const isUrgent = cancelRefetch && isRunning() && query.state.data !== undefined;
    const end = request.meta?.fetchMore?.direction;
    const isPageOnItsWay = end && end === getLoadingEnd();
    if (!isUrgent || isPageOnItsWay) return fetch(options, request);

    if (end && !getLoadingEnd()) {
      const page = fetch(options, { ...request, cancelRefetch });
      void page.catch(ignore).then(() => isCached() && fetch().catch(ignore));
      return page;
    }

    do await query.promise?.catch(ignore);
    while (getLoadingEnd());
    // Signing out may have emptied the cache.
    if (!isCached()) return query.state.data;
    return end ? query.fetch(options, { ...request, cancelRefetch }) : fetch(options, request);
  };
}
