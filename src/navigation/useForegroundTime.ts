import { useRef } from 'react';

import { useAppState } from '@/device/appState/useAppState';

/** A stopwatch that stands still while the app is in the background. */
export function useForegroundTime() {
  const watch = useRef({ milliseconds: 0, runningSince: 0 });

  const appState = useAppState((isActive) => {
    const { milliseconds, runningSince } = watch.current;
    const now = Date.now();
    watch.current = {
      milliseconds: isActive ? milliseconds : milliseconds + now - runningSince,
      runningSince: now,
    };
  });

  return {
    restart() {
      watch.current = { milliseconds: 0, runningSince: Date.now() };
    },
    read() {
      const { milliseconds, runningSince } = watch.current;
      return appState.current === 'active'
        ? milliseconds + Date.now() - runningSince
        : milliseconds;
    },
  };
}
