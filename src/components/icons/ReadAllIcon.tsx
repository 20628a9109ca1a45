/*
 * Draws two overlapping ticks, the second one partly hidden by the first.
 */
import { createIcon } from './createIcon';

export const ReadAllIcon = createIcon('M18 6l-11 11-5-5m20-2l-7.5 7.5-1.5-1.5', {
  viewBox: '0 0 24 24',
  size: 24,
});
