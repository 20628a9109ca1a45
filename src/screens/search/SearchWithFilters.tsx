/*
 * Puts the search screen inside the filter providers, where the filter hooks find their contexts.
 */
import { SearchFiltersProvider } from './filters/SearchFiltersProvider';
import { SearchScreen } from './SearchScreen';

export const SearchWithFilters = () => (
  <SearchFiltersProvider>
    <SearchScreen />
  </SearchFiltersProvider>
);
