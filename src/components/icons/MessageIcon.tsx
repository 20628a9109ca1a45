/*
 * Draws a round speech bubble with a tail at the lower left.
 */
import { createIcon } from './createIcon';

export const MessageIcon = createIcon(
  'M2.99 16.34a2 2 0 0 1 0.1 1.17l-1.07 3.29a1 1 0 0 0 1.24 1.17l3.41-1a2 2 0 0 1 1.1 0.09 10 10 0 1 0-4.78-4.72',
  { viewBox: '0 0 24 24', size: 24 },
);
