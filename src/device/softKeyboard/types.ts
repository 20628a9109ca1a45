/** Serves as an effect as it stands: what it gives restores the default. */
export type PanWindowOverKeyboard = () => (() => void) | undefined;
