import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';

import { useDebouncedValue } from '@/components/inputs/useDebouncedValue';
import { ListWithHeaders } from '@/components/lists/ListWithHeaders';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { useAdvancedSearch, useAdvancedSearchCount } from '@/data/search/queries';
import type { AdvancedSearchType } from '@/data/search/records';
import { t } from '@/i18n/translate';
import { Header } from '@/screens/shared/header/Header';

import { NoSearchResults } from './emptyFrames';
import { useSearchOrderBy } from './filters/SearchOrderByProvider';
import { useSearchFilters } from './filters/useSearchFilters';
import { AdvancedSearchCard } from './results/AdvancedSearchCard';
import { RisingPrompt } from './RisingPrompt';
import { SearchHeaderFilters } from './SearchHeaderFilters';
import { SearchSkeleton } from './SearchSkeleton';

const TYPING_PAUSE_MS = 500;

/** So many rows fill the screen; more of them would hold the first results back. */
const FIRST_ROWS = { initialDrawBatchSize: 10 };

/** Finds posts, comments, lessons, spaces, events and members of the community. */
export function SearchScreen() {
  const { background, labels } = useTheme();
  const [text, setText] = useState('');
  // Deferred, so that typing doesn't wait for the rows.
  const markedText = useDeferredValue(text);
  const settledText = useDebouncedValue(text, TYPING_PAUSE_MS);
  const [type, setType] = useState<AdvancedSearchType>('posts');
  const { filters, clearFilters } = useSearchFilters();
  const { selectedOrderByOption: order } = useSearchOrderBy();
  const counts = useAdvancedSearchCount({ query: settledText, enabled: settledText !== '' });
  const results = useAdvancedSearch({ searchText: settledText, type, order, filters });

  const changeText = (newText: string) => {
    // Filters don't outlive the text that they were picked for.
    if (text === '') clearFilters();
    setText(newText);
  };
  const changeType = (newType: AdvancedSearchType) => {
    if (newType !== type) clearFilters();
    setType(newType);
    if (counts.hasFailed) void counts.refetch();
  };

  const query = {
    ...results,
    refetch: () => Promise.all([results.refetch(), counts.refetch()]),
  };
  const isSettled = text !== '' && text === settledText;

  const renderEmptyList = () => {
    if (results.isLoading || text !== settledText) return <SearchSkeleton />;
    if (text === '') return <RisingPrompt />;
    return <NoSearchResults />;
  };

  return (
    <ListWithHeaders
      testID="search-results"
      data={text === '' ? [] : results.search}
      renderItem={({ item }) => <AdvancedSearchCard searchRecord={item} searchText={markedText} />}
      ListEmptyComponent={renderEmptyList()}
      query={isSettled ? query : undefined}
      onEndReachedThreshold={0.5}
      overrideProps={FIRST_ROWS}
      keyboardDismissMode="on-drag"
      style={{ backgroundColor: background.primary }}
      smallHeader={
        <Header.Small
          shouldHideTitle
          paddingHorizontal={14}
          headerLeft={<Title color={labels.primary}>{t('search.title')}</Title>}
        />
      }
      largeHeader={
        <View style={{ paddingTop: 6 }}>
          <SearchHeaderFilters
            isLoading={!counts.advancedSearchCount && !counts.hasFailed}
            searchText={text}
            searchTypeCounts={counts.advancedSearchCount}
            selectedType={type}
            onSearchTextChange={changeText}
            onSearchTypeChange={changeType}
          />
        </View>
      }
    />
  );
}
