import { createIcon } from './createIcon';

/** A cross that fills its place; `CloseSmIcon` leaves room around it. */
export const CloseIcon = createIcon('M1.5 1.5l7 7M8.5 1.5l-7 7', {
  viewBox: '0 0 10 10',
  size: 10,
});
