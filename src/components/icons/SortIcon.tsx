/*
 * Draws two arrows side by side, up on the left, down on the right.
 */
import { createIcon } from './createIcon';

export const SortIcon = createIcon(
  'M17.5 13.33l-3.33 3.34-3.34-3.34m3.34 3.34v-13.34m-11.67 3.34l3.33-3.34 3.34 3.34m-3.34-3.34v13.34',
);
