import type { Query } from '@tanstack/react-query';

import { onAppStateChange } from '@/device/appState/onAppStateChange';

import { isWorthAsking } from './inSight';

/** Nobody expects news after a shorter look at something else, and events bring most of it. */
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

/** Coming back after a moment asks for nothing, after a longer time for what is in sight. */
export const isWorthAskingOnReturn = <T>(query: Query<T, Error, T>) =>
  (timeAway >= LONG_MS || query.state.isInvalidated) && isWorthAsking(query);
