/*
 * Draws three small circles, the left one joined to both on the right.
 */
import { createIcon } from './createIcon';

export const ShareIcon = createIcon(
  'M12.5 4.17a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0zm-10 5.83a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0zm10 5.83a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0zm-5.34-4.57l5.69 3.31m-0.01-9.15l-5.68 3.32',
);
