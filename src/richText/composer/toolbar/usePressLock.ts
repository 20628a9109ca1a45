import { useState } from 'react';

const LOCK_MS = 1000;

/** Ignores further presses for a second, since each would open another picker. */
export function usePressLock() {
  const [isLocked, setIsLocked] = useState(false);
  return {
    isLocked,
    lockAfter: (press: () => unknown) => () => {
      press();
      setIsLocked(true);
      setTimeout(() => setIsLocked(false), LOCK_MS);
    },
  };
}
