import { useQueries as useCachedQueries, type QueryFunctionContext } from '@tanstack/react-query';

import { toQueryKey, type QueryKey } from './queryKey';

type Resource<TData> = {
  key: QueryKey;
  fetcher: (context: QueryFunctionContext) => Promise<TData>;
};

/** Reads several resources of one kind at once; how many there are may change. */
export const useQueries = <TData>(resources: Resource<TData>[]) =>
  useCachedQueries({
    queries: resources.map(({ key, fetcher }) => ({
      queryKey: toQueryKey(key),
      queryFn: fetcher,
    })),
  });
