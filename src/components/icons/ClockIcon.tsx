/*
 * Draws a clock face with two hands that meet in its centre.
 */
import { createIcon } from './createIcon';

export const ClockIcon = createIcon(
  'M1.67 10a8.33 8.33 0 1 0 16.66 0 8.33 8.33 0 1 0-16.66 0zm8.33-5v5l3.33 1.67',
);
