/*
 * Draws a capital B as an outline with rounded corners.
 */
import { createIcon } from './createIcon';

export const BoldIcon = createIcon(
  'M5 10h7.5a3.33 3.33 0 0 1 0 6.67h-6.67a0.83 0.83 0 0 1-0.83-0.84v-11.66a0.83 0.83 0 0 1 0.83-0.84h5.84a3.33 3.33 0 0 1 0 6.67',
);
