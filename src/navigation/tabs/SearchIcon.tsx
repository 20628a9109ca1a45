import { createIcon } from '@/components/icons/createIcon';

/** Larger than the search icon of text fields, to match its neighbours in the tab bar. */
export const SearchIcon = createIcon(
  'M21.5 21.5l-4.9-4.9m-14.1-5.6a8.25 8.25 0 1 0 16.5 0 8.25 8.25 0 1 0-16.5 0z',
  { viewBox: '0 0 24 24', size: 24 },
);
