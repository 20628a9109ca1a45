/*
 * Draws an arrow that points down into an open tray.
 */
import { createIcon } from './createIcon';

export const DownloadIcon = createIcon(
  'M10 12.5v-10m7.5 10v3.33a1.67 1.67 0 0 1-1.67 1.67h-11.66a1.67 1.67 0 0 1-1.67-1.67v-3.33m3.33-4.17l4.17 4.17 4.17-4.17',
);
