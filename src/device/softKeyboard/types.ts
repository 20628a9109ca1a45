export type SoftKeyboard = {
  /** Serves as an effect as it stands: what it gives restores the default. */
  panWindowOverKeyboard: () => (() => void) | undefined;
  /** For a tap beside the fields. */
  dismissKeyboard: () => void;
};
