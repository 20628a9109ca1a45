/*
 * Draws a lowercase i inside a circle.
 */
import { createIcon } from './createIcon';

export const InfoIcon = createIcon(
  'M1.67 10a8.33 8.33 0 1 0 16.66 0 8.33 8.33 0 1 0-16.66 0zm8.33 3.33v-3.33m0-3.33h0.01',
);
