import { useEffect, useState } from 'react';

/** An impatient second tap comes before anybody has seen that the first has opened something. */
const UNSEEN_MS = 800;

/** Whether a sheet has been open for long enough that a press beside it means to close it. */
export function useIsInSight() {
  const [isInSight, setIsInSight] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsInSight(true), UNSEEN_MS);
    return () => clearTimeout(timer);
  }, []);
  return isInSight;
}
