/*
 * Draws an arrow pointing right, into a frame that is open towards it.
 */
import { createIcon } from './createIcon';

export const JoinIcon = createIcon(
  'M8.33 14.17l4.17-4.17-4.17-4.17m4.17 4.17h-10m10-7.5h3.33a1.67 1.67 0 0 1 1.67 1.67v11.66a1.67 1.67 0 0 1-1.67 1.67h-3.33',
  { isScaled: true },
);
