import { useState } from 'react';

const LOCK_MS = 1000;

/** Holds Next back for a moment after a change. Each change has a time of its own. */
export function useNextLock() {
  const [isLocked, setIsLocked] = useState(false);
  const lock = () => {
    setIsLocked(true);
    setTimeout(() => setIsLocked(false), LOCK_MS);
  };
  return { isLocked, lock };
}
