import { createIcon } from './createIcon';

export const SortIcon = createIcon(
  'M17.5 13.33l-3.33 3.34-3.34-3.34m3.34 3.34v-13.34m2.5 6.67l3.33-3.33 3.33 3.33m-17.5-6.67v13.34',
);
