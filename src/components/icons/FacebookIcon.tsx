/*
 * Draws a lowercase f inside a square with rounded corners.
 */
import { createIcon } from './createIcon';

export const FacebookIcon = createIcon(
  'M6 2.5h8A3.5 3.5 0 0 1 17.5 6v8a3.5 3.5 0 0 1-3.5 3.5H6A3.5 3.5 0 0 1 2.5 14V6A3.5 3.5 0 0 1 6 2.5zM13 6.25h-.75A1.75 1.75 0 0 0 10.5 8v9.5M8.25 10.5h4.25',
);
