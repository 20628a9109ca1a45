/*
 * Draws an arrow that leaves an open box at the upper right.
 */
import { createIcon } from './createIcon';

export const ExternalLinkIcon = createIcon(
  'M12.5 2.5h5v5m-9.17 4.17l9.17-9.17m-2.5 8.33v5a1.67 1.67 0 0 1-1.67 1.67h-9.16a1.67 1.67 0 0 1-1.67-1.67v-9.16a1.67 1.67 0 0 1 1.67-1.67h5',
);
