/*
 * Draws a bell with its clapper on a 24-unit box, 24 wide by default.
 */
import { createIcon } from './createIcon';

export const NotificationIcon = createIcon(
  'M10.27 21a2 2 0 0 0 3.46 0m-10.47-5.67a1 1 0 0 0 0.74 1.67h16a1 1 0 0 0 0.74-1.67c-1.33-1.37-2.74-2.83-2.74-7.33a6 6 0 0 0-12 0c0 4.5-1.41 5.96-2.74 7.33',
  { viewBox: '0 0 24 24', size: 24 },
);
