import { createIcon } from './createIcon';

export const BlockPersonIcon = createIcon(
  'M13.75 13.75l4.17 4.17m-16.25-0.42a6.67 6.67 0 0 1 9.61-5.98m17.91 13.75l-4.16 4.16m-20.86-22.76a4.17 4.17 0 1 0 8.33 0 4.17 4.17 0 1 0-8.33 0z',
);
