/*
 * Draws two arrows that chase each other in a loop; `RetryView` puts it on its button.
 */
import { createIcon } from './createIcon';

export const RepeatIcon = createIcon(
  'M14.17 1.67l3.33 3.33-3.33 3.33m-11.67 0.84v-0.84a3.33 3.33 0 0 1 3.33-3.33h11.67m-11.67 13.33l-3.33-3.33 3.33-3.33m11.67-0.84v0.84a3.33 3.33 0 0 1-3.33 3.33h-11.67',
);
