import { NavigationContext } from '@react-navigation/native';
import { hashKey } from '@tanstack/react-query';
import { createContext, use, useEffect, useEffectEvent } from 'react';

import type { Screen } from './inSight';
import { queryClient } from './queryClient';

/** True around screens that are drawn ahead (prefetch): nobody sees yet what they read. */
export const LoadsAheadContext = createContext(false);

const NOWHERE: Screen = { isFocused: () => false };

/**
 * The screen that reads these entries. They are refetched, if stale, when it comes back into sight.
 */
export function useScreen(queryKeys: (readonly unknown[])[]): Screen | undefined {
  const loadsAhead = use(LoadsAheadContext);
  const screen = use(NavigationContext);

  const bringUpToDate = useEffectEvent(() => {
    if (loadsAhead) return;
    // The library's call for when the network comes back, which refetches stale entries: a covered
    // screen has missed live events just as well.
    for (const key of queryKeys) queryClient.getQueryCache().get(hashKey(key))?.onOnline();
  });
  useEffect(() => screen?.addListener('focus', () => bringUpToDate()), [screen]);

  return loadsAhead ? NOWHERE : screen;
}
