import { atom, useAtomValue } from 'jotai';
import { useState } from 'react';

import { activeTabAtom } from '@/data/home/homeAtoms';
import type { HomeTabKind } from '@/data/session/records';

/** Whether the tab in view, which alone fetches, is of this kind. Only changes cause a render. */
export function useIsActiveKind(kind: HomeTabKind) {
  const [isActive] = useState(() => atom((get) => get(activeTabAtom).kind === kind));
  return useAtomValue(isActive);
}
