/*
 * Draws the lowercase letters "in" inside a square with rounded corners.
 */
import { createIcon } from './createIcon';

export const LinkedinIcon = createIcon(
  'M6 2.5h8A3.5 3.5 0 0 1 17.5 6v8a3.5 3.5 0 0 1-3.5 3.5H6A3.5 3.5 0 0 1 2.5 14V6A3.5 3.5 0 0 1 6 2.5zM6.5 9.25v4.5M6.5 6.5v.01M9.75 13.75v-4.5M9.75 11.25a1.9 1.9 0 0 1 3.75 0v2.5',
);
