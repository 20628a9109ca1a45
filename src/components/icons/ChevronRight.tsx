/*
 * Draws an arrowhead without a shaft, pointing to the right.
 */
import { createIcon } from './createIcon';

export const ChevronRight = createIcon('M7.5 15l5-5-5-5');
