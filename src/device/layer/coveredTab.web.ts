import type { CoveredTab } from './types';

/**
 * The navigator only lays other tabs above it, and the tab key would lead to what nobody sees.
 * A style of `RootLayout` keeps the layout of what `display: none` hides here.
 */
export const coveredTab: CoveredTab = { display: 'none' };
