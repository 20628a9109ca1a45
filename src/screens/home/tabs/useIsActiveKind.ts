import { useAtomValue } from 'jotai';

import { activeTabAtom } from '@/data/home/homeAtoms';
import type { HomeTabKind } from '@/data/session/records';

/** Only the tab in view talks to the server. */
export const useIsActiveKind = (kind: HomeTabKind) => useAtomValue(activeTabAtom).kind === kind;
