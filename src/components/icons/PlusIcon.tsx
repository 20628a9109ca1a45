/*
 * Draws a bare plus; `AddIcon` has a circle around it.
 */
import { createIcon } from './createIcon';

export const PlusIcon = createIcon('M4.17 10h11.66m-5.83-5.83v11.66');
