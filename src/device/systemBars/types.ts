export type SystemBars = {
  /** The colour behind the app's own views, seen while they are resized or turned. */
  setRootBackgroundColor: (color: string) => Promise<void>;
  /** The buttons of the system navigation bar: "light" ones stand on dark content. */
  setNavigationBarButtons: (style: 'light' | 'dark') => void;
};
