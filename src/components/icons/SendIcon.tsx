/*
 * Draws a paper plane that points right, with a line along its middle.
 */
import { createIcon } from './createIcon';

export const SendIcon = createIcon(
  'M18.33 10h-13.33m-2.42-5.47a0.83 0.83 0 0 1 1.07-1.13l14.17 5.83a0.83 0.83 0 0 1 0 1.54l-14.17 5.83a0.83 0.83 0 0 1-1.07-1.12l2.09-4.41a2.5 2.5 0 0 0 0-2.15z',
);
