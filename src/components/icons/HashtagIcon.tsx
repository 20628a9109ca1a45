/*
 * Draws a hash sign: two level lines crossed by two slanted ones.
 */
import { createIcon } from './createIcon';

export const HashtagIcon = createIcon(
  'M3.33 7.5l13.34 0m-13.34 5l13.34 0m-8.34-10l-1.66 15m6.66-15l-1.66 15',
);
