/*
 * Makes the page inert while the count of covers is above zero, and holds back one focus callback
 * until then.
 */
import type { PageFocus } from './types';

let page: HTMLElement | null = null;
let coverCount = 0;
let waiting: (() => void) | undefined;

function cover(difference: 1 | 0 | -1) {
  coverCount += difference;
  if (page) page.inert = coverCount > 0;
  if (coverCount > 0) return;
  waiting?.();
  waiting = undefined;
}

export const pageFocus: PageFocus = {
  setPage(view) {
    page = view as unknown as HTMLElement | null;
  },
  coverPage() {
    cover(1);
    return () => cover(-1);
  },
  // A newer callback replaces one still waiting.
  whenUncovered(takeFocus) {
    waiting = takeFocus;
    cover(0);
  },
};
