/*
 * Draws an arrow pointing right, out of a frame that stays behind it.
 */
import { createIcon } from './createIcon';

export const LeaveIcon = createIcon(
  'M13.33 14.17l4.17-4.17-4.17-4.17m4.17 4.17h-10m0 7.5h-3.33a1.67 1.67 0 0 1-1.67-1.67v-11.66a1.67 1.67 0 0 1 1.67-1.67h3.33',
  { isScaled: true },
);
