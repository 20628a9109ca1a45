/*
 * Draws an eye struck through by a slash. The finer stroke of 1.25 belongs to its smaller box of
 * 16 units.
 */
import { createIcon } from './createIcon';

export const EyeIcon = createIcon(
  'M7.16 3.38a7.16 7.16 0 0 1 7.47 4.39 0.67 0.67 0 0 1 0 0.46 7.2 7.2 0 0 1-0.97 1.66m-4.27-0.45a2 2 0 0 1-2.83-2.83m5.09 5.06a7.17 7.17 0 0 1-10.28-3.44 0.67 0.67 0 0 1 0-0.46 7.17 7.17 0 0 1 2.97-3.43m-3.01-3.01l13.34 13.34',
  { viewBox: '0 0 16 16', size: 16, strokeWidth: 1.25, isScaled: true, testID: 'eye-icon' },
);
