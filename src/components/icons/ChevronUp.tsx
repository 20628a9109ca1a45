/*
 * Draws an arrowhead without a shaft, pointing up.
 */
import { createIcon } from './createIcon';

export const ChevronUp = createIcon('M15 12.5l-5-5-5 5');
