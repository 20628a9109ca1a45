import { useAtomValue } from 'jotai';

import { listHeightAtom } from '@/data/home/homeAtoms';

/** What the home screen's list keeps free above and below a page. */
const FREE_SPACE = 34 + 24;

const USUAL_HEIGHT = 500;

/** The height of a block that can't tell its own. A page may open before the home screen has one. */
export function useContainerHeight() {
  const height = useAtomValue(listHeightAtom) - FREE_SPACE;
  return height > 0 ? height : USUAL_HEIGHT;
}
