/*
 * Draws a rounded triangle pointing right, filled in its outline's colour.
 */
import { createIcon } from './createIcon';

export const PlayIcon = createIcon(
  'M4.17 4.17a1.67 1.67 0 0 1 2.5-1.44l10 5.83a1.67 1.67 0 0 1 0 2.88l-10 5.83a1.67 1.67 0 0 1-2.5-1.44z',
  { isFilled: true },
);
