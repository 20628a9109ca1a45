import type { PageFocus } from './types';

/** The only focus on a phone is the screen reader's, which skips what is hidden. */
export const pageFocus: PageFocus = {
  setPage: () => {},
  coverPage: () => () => {},
  whenUncovered: (takeFocus) => takeFocus(),
};
