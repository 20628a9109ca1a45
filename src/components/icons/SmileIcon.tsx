/*
 * Draws a full circle with two eyes and a smile.
 */
import { createIcon } from './createIcon';

export const SmileIcon = createIcon(
  'M12.5 8.33v-0.83m1.23 5a5 5 0 0 1-7.46 0m1.23-4.17v-0.83m-5.83 2.5a8.33 8.33 0 1 0 16.66 0 8.33 8.33 0 1 0-16.66 0z',
);
