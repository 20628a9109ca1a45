import { atom, useAtomValue } from 'jotai';
import { useState } from 'react';

import { activeTabAtom } from '@/data/home/homeAtoms';
import type { HomeTabKind } from '@/data/session/records';

/** Only the tab in view talks to the server. The others aren't drawn again when another is chosen. */
export function useIsActiveKind(kind: HomeTabKind) {
  const [isActive] = useState(() => atom((get) => get(activeTabAtom).kind === kind));
  return useAtomValue(isActive);
}
