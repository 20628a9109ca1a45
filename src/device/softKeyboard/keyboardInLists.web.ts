import type { KeyboardInLists } from './types';

/** A browser does it in its own way, and complains about elements with these settings. */
export const keyboardInLists: KeyboardInLists = {};
