import type { View } from 'react-native';

/** Keeps the keyboard's focus out of the page while something lies above it. */
export type PageFocus = {
  /** The `ref` of the page. */
  setPage: (page: View | null) => void;
  /** Gives what uncovers it: at once, for then the focus may return there. */
  coverPage: () => () => void;
  /** For what takes the focus while the sheet that called for it still closes. */
  whenUncovered: (takeFocus: () => void) => void;
};
