import { loadAsync } from 'expo-font';

import * as faces from './faces';
import type { ReadPageFonts } from './types';

export const loadFonts = () => loadAsync({ ...faces });

/** A text that a phone has drawn without its face keeps the system's. */
export const loadFontsToDraw = loadFonts;

export const readPageFonts: ReadPageFonts = () => Promise.resolve([]);
