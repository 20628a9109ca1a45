/*
 * Draws a circle for the head above an arc for the shoulders.
 */
import { createIcon } from './createIcon';

export const PersonIcon = createIcon(
  'M5.83 6.67a4.17 4.17 0 1 0 8.34 0 4.17 4.17 0 1 0-8.34 0zm10.84 10.83a6.67 6.67 0 0 0-13.34 0',
);
