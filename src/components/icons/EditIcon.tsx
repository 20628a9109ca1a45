/*
 * Draws a slanted pencil with its tip at the lower left, 24 wide by default.
 */
import { createIcon } from './createIcon';

export const EditIcon = createIcon(
  'M17.64 5.68a0.83 0.83 0 0 0-3.32-3.33l-11.12 11.13a1.67 1.67 0 0 0-0.41 0.69l-1.11 3.63a0.42 0.42 0 0 0 0.52 0.51l3.63-1.1a1.67 1.67 0 0 0 0.69-0.41zm-5.14-1.51l3.33 3.33',
  { size: 24 },
);
