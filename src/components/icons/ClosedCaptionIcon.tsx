/*
 * Draws a rounded frame with two rows of broken caption lines.
 */
import { createIcon } from './createIcon';

export const ClosedCaptionIcon = createIcon(
  'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM7 15h4m4 0h2M7 11h2m4 0h4',
  { viewBox: '0 0 24 24' },
);
