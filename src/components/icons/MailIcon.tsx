/*
 * Draws an envelope: a rounded frame with the flap as a shallow V across it.
 */
import { createIcon } from './createIcon';

export const MailIcon = createIcon(
  'M18.33 5.83l-7.49 4.78a1.67 1.67 0 0 1-1.67 0l-7.5-4.78m1.66-2.5h13.34a1.67 1.67 0 0 1 1.66 1.67v10a1.67 1.67 0 0 1-1.66 1.67h-13.34a1.67 1.67 0 0 1-1.66-1.67v-10a1.67 1.67 0 0 1 1.66-1.67z',
);
