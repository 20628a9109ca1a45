import { FlatList, useWindowDimensions } from 'react-native';

import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import type { QuickSearchRecord } from '@/data/search/records';
import { NoSearchResults, SearchEmptyDescriptionWrapper } from '@/screens/search/emptyFrames';
import { SearchPrompt } from '@/screens/search/SearchPrompt';
import { SearchSkeleton } from '@/screens/search/SearchSkeleton';

import { SearchCard } from './SearchCard';

type SearchTemplateProps = {
  isLoading: boolean;
  isSelectable?: boolean;
  onSelect?: (record: QuickSearchRecord) => void;
  searchRecords: QuickSearchRecord[];
  searchText: string;
  selectedItems?: QuickSearchRecord[];
};

/** The results of the quick search, or why there are none. */
export const SearchTemplate = (props: SearchTemplateProps) => (
  <Container noPadding>
    <Results {...props} />
  </Container>
);

function Results({
  isLoading,
  isSelectable,
  onSelect,
  searchRecords,
  searchText,
  selectedItems = [],
}: SearchTemplateProps) {
  const { width } = useWindowDimensions();
  if (isLoading) return <SearchSkeleton rows={10} />;
  if (searchText === '') {
    return (
      <SearchEmptyDescriptionWrapper>
        <SearchPrompt />
      </SearchEmptyDescriptionWrapper>
    );
  }
  if (searchRecords.length === 0) return <NoSearchResults />;
  return (
    <FlatList
      data={searchRecords}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      style={{ width }}
      contentContainerStyle={column}
      renderItem={({ item }) => (
        <SearchCard
          searchRecord={item}
          searchText={searchText}
          isSelectable={isSelectable}
          isSelected={selectedItems.some(({ id }) => id === item.id)}
          onSelect={onSelect}
        />
      )}
    />
  );
}
