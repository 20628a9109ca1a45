/*
 * Draws a closed padlock: a rounded body with both ends of the shackle in it.
 */
import { createIcon } from './createIcon';

export const LockIcon = createIcon(
  'M4.17 9.17h11.66a1.67 1.67 0 0 1 1.67 1.66v5.84a1.67 1.67 0 0 1-1.67 1.66h-11.66a1.67 1.67 0 0 1-1.67-1.66v-5.84a1.67 1.67 0 0 1 1.67-1.66zm1.66 0v-3.34a4.17 4.17 0 0 1 8.34 0v3.34',
);
