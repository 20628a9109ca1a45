import { loadAsync } from 'expo-font';

import * as faces from './faces';
import type { ReadPageFonts } from './types';

export const loadFonts = () => loadAsync({ ...faces });

/** On a phone, a text that is drawn before its font has loaded keeps the system's. */
export const loadFontsToDraw = loadFonts;

export const readPageFonts: ReadPageFonts = () => Promise.resolve([]);
