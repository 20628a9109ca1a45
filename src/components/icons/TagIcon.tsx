/*
 * Draws a label with a dot for its hole; the 24-unit box is shown at 18.
 */
import { createIcon } from './createIcon';

export const TagIcon = createIcon(
  'M12.586 2.586A2 2 0 0 0 11.172 2H4a2 2 0 0 0-2 2v7.172a2 2 0 0 0 .586 1.414l8.704 8.704a2.426 2.426 0 0 0 3.42 0l6.58-6.58a2.426 2.426 0 0 0 0-3.42zM7.5 7.5h.01',
  { viewBox: '0 0 24 24', size: 18 },
);
