import { useState } from 'react';

/** Pulls everything on the screen anew; a failure has its own words. */
export function usePostRefresh(...refetches: (() => Promise<unknown>)[]) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = () => {
    setIsRefreshing(true);
    void Promise.all(refetches.map((refetch) => refetch())).finally(() => setIsRefreshing(false));
  };
  return { isRefreshing, refresh };
}
