/*
 * Draws a speech bubble with its tail at the lower left.
 */
import { createIcon } from './createIcon';

export const CommentIcon = createIcon(
  'M4 2h12a3 3 0 0 1 3 3v7.2a3 3 0 0 1-3 3h-6L5.5 18v-2.8H4a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z',
  { size: 18 },
);
