/*
 * Draws a calendar sheet with two rings on top and a tick on it.
 */
import { createIcon } from './createIcon';

export const GoingIcon = createIcon(
  'M6.67 1.67v2.5m6.66-2.5v2.5m-9.16-1.67h11.66a1.67 1.67 0 0 1 1.67 1.67v11.66a1.67 1.67 0 0 1-1.67 1.67h-11.66a1.67 1.67 0 0 1-1.67-1.67v-11.66a1.67 1.67 0 0 1 1.67-1.67zm-1.67 5h15m-10 5l1.67 1.67 3.33-3.34',
);
