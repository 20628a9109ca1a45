import { useEffect, useState } from 'react';

/**
 * False for a moment after something has opened. An impatient second tap, from a member who thinks that
 * the first was too light, comes before anybody has seen that.
 */
export function useHasBeenSeen(afterMs: number) {
  const [hasBeenSeen, setHasBeenSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasBeenSeen(true), afterMs);
    return () => clearTimeout(timer);
  }, [afterMs]);
  return hasBeenSeen;
}
