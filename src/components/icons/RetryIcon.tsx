/*
 * Draws a clockwise arrow around an almost full circle, with a heavier stroke.
 */
import { createIcon } from './createIcon';

export const RetryIcon = createIcon(
  'M21 12a9 9 0 1 1-9-9c2.52 0 4.93 1 6.74 2.74l2.26 2.26m0-5v5h-5',
  { viewBox: '0 0 24 24', strokeWidth: 2 },
);
