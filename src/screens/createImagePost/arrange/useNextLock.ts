import { useState } from 'react';

const LOCK_MS = 1000;

/** Disables the button "Next" for a second after a change. */
export function useNextLock() {
  const [isLocked, setIsLocked] = useState(false);
  const lock = () => {
    setIsLocked(true);
    setTimeout(() => setIsLocked(false), LOCK_MS);
  };
  return { isLocked, lock };
}
