import { useQueries as useCachedQueries, type QueryFunctionContext } from '@tanstack/react-query';

import { toQueryKey, type QueryKey } from './queryKey';
import { useScreen } from './useScreen';

type Resource<TData> = {
  key: QueryKey;
  fetcher: (context: QueryFunctionContext) => Promise<TData>;
};

/** Reads several resources of one kind at once; how many there are may change. */
export function useQueries<TData>(resources: Resource<TData>[]) {
  const screen = useScreen(resources.map(({ key }) => toQueryKey(key)));
  return useCachedQueries({
    queries: resources.map(({ key, fetcher }) => ({
      queryKey: toQueryKey(key),
      queryFn: fetcher,
      meta: { screen },
    })),
  });
}
