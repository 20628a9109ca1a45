/*
 * Draws a bell with its clapper on the default box, without a slash through it.
 */
import { createIcon } from './createIcon';

export const UnmuteIcon = createIcon(
  'M8.56 17.5a1.67 1.67 0 0 0 2.88 0m-8.72-4.73a0.83 0.83 0 0 0 0.61 1.4h13.34a0.83 0.83 0 0 0 0.61-1.4c-1.1-1.14-2.28-2.35-2.28-6.1a5 5 0 0 0-10 0c0 3.75-1.18 4.96-2.28 6.1',
);
