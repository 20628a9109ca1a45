/*
 * Draws a camera: a rounded square around a ring, with a dot in the upper right.
 */
import { createIcon } from './createIcon';

export const InstagramIcon = createIcon(
  'M5.83 1.67h8.34a4.17 4.17 0 0 1 4.16 4.16v8.34a4.17 4.17 0 0 1-4.16 4.16h-8.34a4.17 4.17 0 0 1-4.16-4.16v-8.34a4.17 4.17 0 0 1 4.16-4.16zm7.5 7.8a3.33 3.33 0 1 1-2.8-2.8 3.33 3.33 0 0 1 2.8 2.8zm1.25-4.05l0.01 0',
);
