import type { MutationCacheNotifyEvent, QueryCacheNotifyEvent } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { RefusedError, UnauthenticatedError } from '@/api/RefusedError';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { ME_KEY } from './keys';

type CacheEvent = QueryCacheNotifyEvent | MutationCacheNotifyEvent;

const getMe = () => queryClient.getQueryState([ME_KEY]);
const isRefused = () => getMe()?.error instanceof RefusedError;

/**
 * The session may end while the member writes: once any request is refused for want of one, the
 * user is asked for again, which alone tells. Otherwise every tap would fail until the next start.
 */
export function useSessionCheck() {
  useEffect(() => {
    const check = async (event: CacheEvent) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      const { error } = event.action;
      if (!(error instanceof UnauthenticatedError) || !getMe()?.data || isRefused()) return;
      await queryClient.refetchQueries({ queryKey: [ME_KEY] }, { cancelRefetch: false });
      // It was this change alone that was refused.
      if ('mutation' in event && !isRefused()) showAlert(t('errors.requestFailed'), error.message);
    };
    const listen = (event: CacheEvent) => void check(event);
    const stops = [
      queryClient.getQueryCache().subscribe(listen),
      queryClient.getMutationCache().subscribe(listen),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
}

/** Nobody should wonder why the page to sign in stands where they were writing. */
export function useSessionEnd(hasSession: boolean) {
  const hadSession = useRef(false);
  useEffect(() => {
    if (hadSession.current && isRefused()) {
      showAlert(t('authentication.sessionEnded'), t('authentication.sessionEndedDescription'));
    }
    hadSession.current = hasSession;
  }, [hasSession]);
}
