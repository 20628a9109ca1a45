import { useState } from 'react';

const LOCK_MS = 1000;

/** For buttons that open pickers: a second press would open a second one. */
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
