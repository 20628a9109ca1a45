/*
 * Draws a head and shoulders with a cross at the lower right.
 */
import { createIcon } from './createIcon';

export const BlockPersonIcon = createIcon(
  'M13.75 13.75l4.17 4.17m-16.25-0.42a6.67 6.67 0 0 1 9.61-5.98m6.64 2.23l-4.17 4.17m-9.58-11.25a4.17 4.17 0 1 0 8.33 0 4.17 4.17 0 1 0-8.33 0z',
);
