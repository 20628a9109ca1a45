/*
 * Draws an arrowhead without a shaft, pointing to the left.
 */
import { createIcon } from './createIcon';

export const ChevronLeft = createIcon('M12.5 15l-5-5 5-5');
