import type { PanWindowOverKeyboard } from './types';

/** A browser keeps the focused field in view by itself. */
export const panWindowOverKeyboard: PanWindowOverKeyboard = () => undefined;
