import { loadAsync } from 'expo-font';

import * as faces from './faces';
import type { ReadPageFonts } from './types';

export const loadFonts = () => loadAsync({ ...faces });

export const readPageFonts: ReadPageFonts = () => Promise.resolve([]);
