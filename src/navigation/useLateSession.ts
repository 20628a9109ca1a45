import { useEffect, useEffectEvent, useState } from 'react';

import { useUserSession } from '@/data/session/UserSessionContext';
import { onNetworkChange } from '@/device/network/onNetworkChange';

/** Time-out after which the platform counts as unreachable. */
const PATIENCE_MS = 10_000;

/** Whether the session keeps the member waiting, and the way to ask for it at once. */
export function useLateSession() {
  const { isLoading, loadingFailure, loadAgain } = useUserSession();
  const [attempt, setAttempt] = useState(1);
  const [lateAttempt, setLateAttempt] = useState(0);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setLateAttempt(attempt), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setLateAttempt(0);
    };
  }, [isLoading, attempt]);

  const isLate = isLoading && (loadingFailure !== null || lateAttempt === attempt);
  const retry = () => {
    setAttempt(attempt + 1);
    loadAgain();
  };

  const retryOnReturn = useEffectEvent(retry);
  useEffect(() => {
    if (!isLate) return;
    let wasConnected = true;
    return onNetworkChange((isConnected) => {
      if (isConnected && !wasConnected) retryOnReturn();
      wasConnected = isConnected;
    });
  }, [isLate]);

  return { isLate, failure: loadingFailure, retry };
}
