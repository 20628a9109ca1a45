/*
 * Draws a head and shoulders with a plus at the lower right.
 */
import { createIcon } from './createIcon';

export const AddPersonIcon = createIcon(
  'M1.67 17.5a6.67 6.67 0 0 1 11.07-5m-8.57-5.83a4.17 4.17 0 1 0 8.33 0 4.17 4.17 0 1 0-8.33 0zm11.66 6.66v5m2.5-2.5h-5',
);
