import { useEffect, useState } from 'react';

const PATIENCE_MS = 5000;

/** Stays true once something has kept the member waiting: what can be shown without it then is. */
export function useIsLate(isLoading: boolean) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLate;
}
