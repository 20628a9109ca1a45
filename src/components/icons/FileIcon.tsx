/*
 * Draws a sheet of paper whose upper right corner is folded over.
 */
import { createIcon } from './createIcon';

export const FileIcon = createIcon(
  'M5 18.33a1.67 1.67 0 0 1-1.67-1.66v-13.34a1.67 1.67 0 0 1 1.67-1.66h6.67a2 2 0 0 1 1.42 0.58l2.99 3a2 2 0 0 1 0.59 1.42v10a1.67 1.67 0 0 1-1.67 1.66zm6.67-16.66v4.16a0.83 0.83 0 0 0 0.83 0.84h4.17',
);
