/*
 * Draws a plus inside a circle, 24 wide by default.
 */
import { createIcon } from './createIcon';

export const AddIcon = createIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0zm6 0h8m-4-4v8', {
  viewBox: '0 0 24 24',
  size: 24,
});
