export type SystemAppearance = {
  /** Colour behind everything the app draws: seen at start, in transitions and when overscrolling. */
  setRootBackgroundColor: (color: string) => Promise<void>;
  /** Colour of the system navigation bar's own buttons. */
  setNavigationBarButtonStyle: (style: 'light' | 'dark') => Promise<void>;
};
