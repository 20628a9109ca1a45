import { useEffect, useEffectEvent } from 'react';

import { useAppState } from '@/device/appState/useAppState';
import { checkForUpdate } from '@/device/updates/updates';
import { dateDifferenceInMilliSeconds } from '@/utils/compareDates';

import { usePersistentDate } from './usePersistentDate';

const TICK_MS = 15 * 60 * 1000;
const SHORTEST_PAUSE_MS = 60 * 60 * 1000;

/** Looks for a new release from time to time while the app is in front. */
export function useUpdateCheck(latestCheck?: Date) {
  const appState = useAppState();
  const lastCheck = usePersistentDate(latestCheck);

  const tick = useEffectEvent(() => {
    if (appState.current !== 'active') return;
    const pause = dateDifferenceInMilliSeconds(new Date(), lastCheck);
    // A negative pause comes from a clock that was set back.
    if (pause > SHORTEST_PAUSE_MS || pause < 0) {
      checkForUpdate().catch(() => {}); // The next tick tries again.
    }
  });

  useEffect(() => {
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, []);
}
