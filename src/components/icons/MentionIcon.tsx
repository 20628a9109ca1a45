/*
 * Draws an at sign: a ring whose tail curls around it.
 */
import { createIcon } from './createIcon';

export const MentionIcon = createIcon(
  'M6.67 10a3.33 3.33 0 1 0 6.66 0 3.33 3.33 0 1 0-6.66 0zm6.66-3.33v4.16a2.5 2.5 0 0 0 5 0v-0.83a8.33 8.33 0 1 0-3.33 6.67',
);
