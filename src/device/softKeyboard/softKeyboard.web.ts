import type { SoftKeyboard } from './types';

/** A browser keeps the focused field in view by itself. */
export const panWindowOverKeyboard: SoftKeyboard['panWindowOverKeyboard'] = () => undefined;

/** It also ends the focus by itself, and reports taps on the field as taps around it. */
export const dismissKeyboard: SoftKeyboard['dismissKeyboard'] = () => {};
