/*
 * Draws a dot with two arcs on either side, like a signal going out.
 */
import { createIcon } from './createIcon';

export const LiveIcon = createIcon(
  'M13.54 6.47a5 5 0 0 1 0 7.06m2.36-9.42a8.33 8.33 0 0 1 0 11.78m-11.8 0a8.33 8.33 0 0 1 0-11.78m2.36 9.42a5 5 0 0 1 0-7.06m1.87 3.53a1.67 1.67 0 1 0 3.34 0 1.67 1.67 0 1 0-3.34 0z',
);
