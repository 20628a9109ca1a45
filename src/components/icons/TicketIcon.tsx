/*
 * Draws a ticket with a notch in either side and a dashed line where it would be torn.
 */
import { createIcon } from './createIcon';

export const TicketIcon = createIcon(
  'M1.67 7.5a2.5 2.5 0 0 1 0 5v1.67a1.67 1.67 0 0 0 1.66 1.66h13.34a1.67 1.67 0 0 0 1.66-1.66v-1.67a2.5 2.5 0 0 1 0-5v-1.67a1.67 1.67 0 0 0-1.66-1.66h-13.34a1.67 1.67 0 0 0-1.66 1.66zm9.16-3.33v1.66m0 8.34v1.66m0-6.66v1.66',
);
