/*
 * Draws a paperclip as one open line that winds around itself.
 */
import { createIcon } from './createIcon';

export const AttachIcon = createIcon(
  'M13.33 5l-7.01 7.16a1.67 1.67 0 0 0 2.36 2.35l7.01-7.15a3.33 3.33 0 1 0-4.71-4.72l-6.99 7.13a5 5 0 1 0 7.08 7.07l6.98-7.13',
);
