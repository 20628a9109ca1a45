/*
 * Draws the letter A twice, a larger one left of a smaller one.
 */
import { createIcon } from './createIcon';

export const TextFormatIcon = createIcon(
  'M12.5 13.33l2.11-6.1a0.85 0.85 0 0 1 1.61 0l2.11 6.1m-5.25-1.66h4.67m-16.08 1.66l3.36-8.07a0.42 0.42 0 0 1 0.77 0l3.37 8.07m-6.42-2.5h5.33',
);
