/*
 * Draws a capital U with a level line beneath it.
 */
import { createIcon } from './createIcon';

export const UnderlineIcon = createIcon('M5 3.33v5a5 5 0 0 0 10 0v-5m-11.67 13.34l13.34 0');
