/*
 * Draws a cross 7 units wide in the middle of the 20-unit box.
 */
import { createIcon } from './createIcon';

export const CloseSmIcon = createIcon('M6.5 6.5l7 7M13.5 6.5l-7 7', { strokeWidth: 1.8 });
