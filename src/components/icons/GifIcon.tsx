/*
 * Draws the letters GIF in a rounded frame, with a thinner stroke than the default 1.5.
 */
import { createIcon } from './createIcon';

export const GifIcon = createIcon(
  'M4.5 3.5h11a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-11a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3zM8.25 8.35A1.85 1.85 0 0 0 4.75 9v2a1.75 1.75 0 0 0 3.5 0v-.75H7M10.75 7.25v5.5M13.25 12.75v-5.5h2.5M13.25 10h2',
  { strokeWidth: 1.25 },
);
