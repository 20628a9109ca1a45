/*
 * Draws a bin with a lid and two bars; its 20-unit box is shown at 24.
 */
import { createIcon } from './createIcon';

export const DeleteIcon = createIcon(
  'M8.33 9.17v5m3.34-5v5m4.16-9.17v11.67a1.67 1.67 0 0 1-1.66 1.66h-8.34a1.67 1.67 0 0 1-1.66-1.66v-11.67m-1.67 0h15m-10.83 0v-1.67a1.67 1.67 0 0 1 1.66-1.66h3.34a1.67 1.67 0 0 1 1.66 1.66v1.67',
  { size: 24 },
);
