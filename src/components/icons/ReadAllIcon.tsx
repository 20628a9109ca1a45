import { createIcon } from './createIcon';

export const ReadAllIcon = createIcon('M18 6l-11 11-5-5m22 10l-7.5 7.5-3.5-13.5', {
  viewBox: '0 0 24 24',
  size: 24,
});
