/*
 * Draws a smiling face whose open outline makes room for a plus.
 */
import { createIcon } from './createIcon';

export const AddReactionIcon = createIcon(
  'M11.06 1.73a8.33 8.33 0 1 0 7.21 7.21m-5.77-0.61v-0.83m0.83-3.33h5m-4.6 8.33a5 5 0 0 1-7.46 0m9.56-10.83v5m-8.33 1.66v-0.83',
);
