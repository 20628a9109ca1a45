import type { Query } from '@tanstack/react-query';

import { onAppStateChange } from '@/device/appState/onAppStateChange';

import { isWorthAsking } from './inSight';

/** After less time in another app nothing is refetched: live events bring most of what is new. */
const LONG_MS = 30_000;

let leftAt: number | undefined;
let timeAway = 0;

/** Tells when the app comes to the front or leaves it. */
export const listenToReturns = (listener: (isInFront: boolean) => void) =>
  onAppStateChange((isInFront) => {
    if (isInFront && leftAt) timeAway = Date.now() - leftAt;
    leftAt = isInFront ? undefined : (leftAt ?? Date.now());
    listener(isInFront);
  });

/**
 * Whether to refetch when the app comes to the front: stale entries always, others after a while.
 */
export const isWorthAskingOnReturn = <T>(query: Query<T, Error, T>) =>
  (timeAway >= LONG_MS || query.state.isInvalidated) && isWorthAsking(query);
