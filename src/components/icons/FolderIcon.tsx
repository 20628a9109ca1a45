/*
 * Draws a folder with its tab at the upper left; it is scaled by `moderateScale`.
 */
import { createIcon } from './createIcon';

export const FolderIcon = createIcon(
  'M16.67 16.67a1.67 1.67 0 0 0 1.66-1.67v-8.33a1.67 1.67 0 0 0-1.66-1.67h-6.59a1.67 1.67 0 0 1-1.4-0.75l-0.68-1a1.67 1.67 0 0 0-1.39-0.75h-3.28a1.67 1.67 0 0 0-1.66 1.67v10.83a1.67 1.67 0 0 0 1.66 1.67z',
  { isScaled: true, testID: 'folder-icon' },
);
