/*
 * Draws three centred lines, each shorter than the one above.
 */
import { createIcon } from './createIcon';

export const FilterIcon = createIcon('M1.67 4.17h16.66m-13.33 5.83h10m-7.5 5.83h5');
