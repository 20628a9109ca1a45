/*
 * Draws an arrow with a shaft, pointing to the left.
 */
import { createIcon } from './createIcon';

export const BackIcon = createIcon('M10 15.83l-5.83-5.83 5.83-5.83m5.83 5.83h-11.66');
