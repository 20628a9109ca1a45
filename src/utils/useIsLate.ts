import { useEffect, useState } from 'react';

const PATIENCE_MS = 5000;

/**
 * A time-out for loading: once true it stays true, and the screen shows what it can without the
 * rest.
 */
export function useIsLate(isLoading: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLate;
}
