import type { MutationCacheNotifyEvent, QueryCacheNotifyEvent } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { UnauthenticatedError } from '@/api/RefusedError';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { ME_KEY } from './keys';

type CacheEvent = QueryCacheNotifyEvent | MutationCacheNotifyEvent;

const getMe = () => queryClient.getQueryState([ME_KEY]);
const hasEnded = () => getMe()?.error instanceof UnauthenticatedError;

/**
 * Notices that the session has ended: when any request is refused as unauthenticated, the user is
 * refetched, and only a refusal of that counts. Otherwise every tap would fail until the next
 * start.
 */
export function useSessionCheck() {
  useEffect(() => {
    const check = async (event: CacheEvent) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      const { error } = event.action;
      if (!(error instanceof UnauthenticatedError) || !getMe()?.data || hasEnded()) return;
      await queryClient.refetchQueries({ queryKey: [ME_KEY] }, { cancelRefetch: false });
      // The session is still valid, so only this change was refused.
      if ('mutation' in event && !hasEnded()) showAlert(t('errors.requestFailed'), error.message);
    };
    const listen = (event: CacheEvent) => void check(event);
    const stops = [
      queryClient.getQueryCache().subscribe(listen),
      queryClient.getMutationCache().subscribe(listen),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
}

/** Tells the member that the session has ended, as the sign-in page shows without warning. */
export function useSessionEnd(hasSession: boolean) {
  const hadSession = useRef(false);
  useEffect(() => {
    if (hadSession.current && hasEnded()) {
      showAlert(t('authentication.sessionEnded'), t('authentication.sessionEndedDescription'));
    }
    hadSession.current = hasSession;
  }, [hasSession]);
}
