/*
 * Draws a magnifying glass with its handle at the lower right.
 */
import { createIcon } from './createIcon';

export const SearchIcon = createIcon(
  'M21 21l-4.34-4.34m-13.66-5.66a8 8 0 1 0 16 0 8 8 0 1 0-16 0z',
  { viewBox: '0 0 24 24', size: 24 },
);
