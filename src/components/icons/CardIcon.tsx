/*
 * Draws a bank card: a rounded frame, a stripe across and a short line below.
 */
import { createIcon } from './createIcon';

export const CardIcon = createIcon(
  'M3.33 4.17h13.34a1.67 1.67 0 0 1 1.66 1.66v8.34a1.67 1.67 0 0 1-1.66 1.66h-13.34a1.67 1.67 0 0 1-1.66-1.66v-8.34a1.67 1.67 0 0 1 1.66-1.66zm-1.66 4.16l16.66 0m-13.33 3.34h1.67',
);
