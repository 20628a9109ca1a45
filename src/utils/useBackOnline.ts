import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** Runs a retry when the device is online again, such as behind a tunnel. */
export function useBackOnline(isWaiting: boolean, tryAgain: () => void) {
  const onBack = useEffectEvent(tryAgain);
  useEffect(() => {
    if (!isWaiting) return undefined;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) onBack();
    });
  }, [isWaiting]);
}
