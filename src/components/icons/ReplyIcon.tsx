/*
 * Draws an arrow that rises, bends and then points left.
 */
import { createIcon } from './createIcon';

export const ReplyIcon = createIcon(
  'M16.67 16.67v-5.84a3.33 3.33 0 0 0-3.34-3.33h-10m4.17 4.17l-4.17-4.17 4.17-4.17',
);
