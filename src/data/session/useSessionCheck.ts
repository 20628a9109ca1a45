import type { MutationCacheNotifyEvent, QueryCacheNotifyEvent } from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { RefusedError, UnauthenticatedError } from '@/api/RefusedError';

type CacheEvent = QueryCacheNotifyEvent | MutationCacheNotifyEvent;

/**
 * The session may end while the member writes: once any request is refused for want of one, the
 * user is asked for again, which alone tells. Otherwise every tap would fail until the next start.
 */
export function useSessionCheck() {
  useEffect(() => {
    const check = (event: CacheEvent) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      if (!(event.action.error instanceof UnauthenticatedError)) return;
      const me = queryClient.getQueryState(['get-me']);
      if (!me?.data || me.error instanceof RefusedError) return;
      void queryClient.refetchQueries({ queryKey: ['get-me'] }, { cancelRefetch: false });
    };
    const stops = [
      queryClient.getQueryCache().subscribe(check),
      queryClient.getMutationCache().subscribe(check),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
}
