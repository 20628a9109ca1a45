import type { PageFocus } from './types';

let page: HTMLElement | null = null;
let coverCount = 0;

function cover(difference: 1 | -1) {
  coverCount += difference;
  if (page) page.inert = coverCount > 0;
}

export const pageFocus: PageFocus = {
  setPage(view) {
    page = view as unknown as HTMLElement | null;
  },
  coverPage() {
    cover(1);
    return () => cover(-1);
  },
};
