import { hashKey, isCancelledError, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

export type QueryCallbacks<TData> = {
  /** Runs after every successful fetch, whoever started it, and when the entry is set by key. */
  onSuccess?: (data: TData) => void;
  onError?: (error: Error) => void;
  onSettled?: (data: TData | undefined, error: Error | null) => void;
};

/** The callbacks belong to each mounted user of a query; the library itself has none. */
export function useQueryCallbacks<TData>(
  queryKey: readonly unknown[],
  { onSuccess, onError, onSettled }: QueryCallbacks<TData>,
) {
  const cache = useQueryClient().getQueryCache();
  const queryHash = hashKey(queryKey);
  const isUsed = Boolean(onSuccess || onError || onSettled);

  const handleSuccess = useEffectEvent((data: TData) => {
    onSuccess?.(data);
    onSettled?.(data, null);
  });
  const handleError = useEffectEvent((error: Error) => {
    onError?.(error);
    onSettled?.(undefined, error);
  });

  useEffect(() => {
    if (!isUsed) return;
    return cache.subscribe((event) => {
      if (event.type !== 'updated' || event.query.queryHash !== queryHash) return;
      if (event.action.type === 'success') handleSuccess(event.query.state.data as TData);
      if (event.action.type === 'error' && !isCancelledError(event.action.error)) {
        handleError(event.action.error as Error);
      }
    });
  }, [cache, queryHash, isUsed]);
}
