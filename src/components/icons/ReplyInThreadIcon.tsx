/*
 * Draws an open bubble with two lines of text and a small bent arrow.
 */
import { createIcon } from './createIcon';

export const ReplyInThreadIcon = createIcon(
  'M16.25 9.5a7.25 7.25 0 1 0-7.25 7.75M5.75 7.75h6.5M5.75 11h3.25M16.25 18v-1.25a2.5 2.5 0 0 0-2.5-2.5h-3M12.5 12.25l-2 2 2 2',
  { size: 24, viewBox: '0 0 18 20' },
);
