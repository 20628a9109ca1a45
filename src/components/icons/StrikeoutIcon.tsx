/*
 * Draws a capital S with a level line through it.
 */
import { createIcon } from './createIcon';

export const StrikeoutIcon = createIcon(
  'M13.33 3.33h-5.83a2.5 2.5 0 0 0-2.36 3.34m6.53 3.33a3.33 3.33 0 0 1 0 6.67h-6.67m-1.67-6.67l13.34 0',
);
