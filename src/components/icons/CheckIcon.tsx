/*
 * Draws a tick in a theme gray, unless the caller passes `color` or `stroke`.
 */
import { createIcon } from './createIcon';

export const CheckIcon = createIcon('M16.67 5l-9.17 9.17-4.17-4.17', {
  isScaled: true,
  color: (theme) => theme.grays.quinary,
});
