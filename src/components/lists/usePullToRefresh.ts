import { useState } from 'react';

/** The spinner of a list belongs to the member's own pull; other refetches go unseen. */
export function usePullToRefresh(refetch: () => Promise<unknown>) {
  const [isPulled, setIsPulled] = useState(false);
  const onRefresh = () => {
    if (isPulled) return;
    setIsPulled(true);
    const end = () => setIsPulled(false);
    refetch().then(end, end);
  };
  return { refreshing: isPulled, onRefresh };
}
