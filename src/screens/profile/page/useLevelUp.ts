import { useEffect, useRef, useState } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';

const KEY = 'current-level';

/** The ring fills for two seconds; by its end the new level has to be known. */
const PENDING_AFTER_MS = 1500;

/** Notices on the member's own page that they have risen since they last saw it on this device. */
export function useLevelUp(level: number | undefined) {
  const isPending = useRef(false);
  const [isCelebrating, setIsCelebrating] = useState(false);

  useEffect(() => {
    if (!level) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isCurrent = true;
    const compare = async () => {
      const seen = await getStorageData<string>(KEY);
      if (!isCurrent || (seen !== null && level <= Number(seen))) return;
      if (seen !== null) {
        timer = setTimeout(() => {
          isPending.current = true;
        }, PENDING_AFTER_MS);
      }
      await setStorageData(KEY, String(level));
    };
    compare().catch((error: unknown) => console.warn('The last level is unknown:', error));
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [level]);

  return {
    isCelebrating,
    /** Celebrates a new level once the ring has shown it. */
    celebrate: () => isPending.current && setIsCelebrating(true),
    endCelebration: () => setIsCelebrating(false),
  };
}
