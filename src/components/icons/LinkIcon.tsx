/*
 * Draws two open links of a chain on the diagonal, joined by a bar.
 */
import { createIcon } from './createIcon';

export const LinkIcon = createIcon(
  'M9.17 5l1.25-1.25a4.17 4.17 0 0 1 7.01 2.92 4.17 4.17 0 0 1-1.18 2.91l-1.25 1.25m-4.17 4.17l-1.25 1.25a4.17 4.17 0 0 1-7.01-2.92 4.17 4.17 0 0 1 1.18-2.91l1.25-1.25m2.5 3.33l5-5',
);
