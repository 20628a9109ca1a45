/*
 * Draws a house with a pitched roof and a doorway, 24 wide by default.
 */
import { createIcon } from './createIcon';

export const HomeIcon = createIcon(
  'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8m-6-11a2 2 0 0 1 0.71-1.53l7-6a2 2 0 0 1 2.58 0l7 6a2 2 0 0 1 0.71 1.53v9a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2z',
  { viewBox: '0 0 24 24', size: 24 },
);
