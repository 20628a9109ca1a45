import { useAtomValue } from 'jotai';

import { listHeightAtom } from '@/data/home/homeAtoms';

/** What the home screen's list keeps free above and below a page. */
const FREE_SPACE = 34 + 24;

const USUAL_HEIGHT = 500;

/** For blocks without a height of their own: that of the home screen's list, once known. */
export function useContainerHeight() {
  const height = useAtomValue(listHeightAtom) - FREE_SPACE;
  return height > 0 ? height : USUAL_HEIGHT;
}
