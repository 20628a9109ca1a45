import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** What did not come in on the way through a tunnel is asked for again behind it. */
export function useBackOnline(isWaiting: boolean, tryAgain: () => void) {
  const onBack = useEffectEvent(tryAgain);
  useEffect(() => {
    if (!isWaiting) return undefined;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) onBack();
    });
  }, [isWaiting]);
}
