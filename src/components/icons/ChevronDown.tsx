/*
 * Draws an arrowhead without a shaft, pointing down.
 */
import { createIcon } from './createIcon';

export const ChevronDown = createIcon('M5 7.5l5 5 5-5');
