/*
 * Draws a globe: a circle with an equator and two curved meridians.
 */
import { createIcon } from './createIcon';

export const WebsiteIcon = createIcon(
  'M1.67 10a8.33 8.33 0 1 0 16.66 0 8.33 8.33 0 1 0-16.66 0zm8.33-8.33a12.08 12.08 0 0 0 0 16.66 12.08 12.08 0 0 0 0-16.66m-8.33 8.33h16.66',
);
