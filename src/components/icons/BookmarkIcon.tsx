/*
 * Draws an upright ribbon with rounded corners and a notch in its lower edge.
 */
import { createIcon } from './createIcon';

export const BookmarkIcon = createIcon(
  'M14.17 2.5a1.67 1.67 0 0 1 1.66 1.67v12.5a0.83 0.83 0 0 1-1.24 0.72l-3.76-2.15a1.67 1.67 0 0 0-1.66 0l-3.76 2.15a0.83 0.83 0 0 1-1.24-0.72v-12.5a1.67 1.67 0 0 1 1.66-1.67z',
);
