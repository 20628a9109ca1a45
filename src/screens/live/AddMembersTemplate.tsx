import { View } from 'react-native';

import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { RetryView } from '@/components/containers/RetryView';
import { SearchInput } from '@/components/inputs/SearchInput';
import { useTheme } from '@/components/theme/useTheme';
import type { QuickSearchRecord } from '@/data/search/records';
import { t } from '@/i18n/translate';

import { SearchResultsScrollView } from './search/SearchResultsScrollView';
import { SearchTemplate } from './search/SearchTemplate';

type AddMembersTemplateProps = {
  isLoading: boolean;
  /** Of the search. */
  hasFailed: boolean;
  onRetry: () => void;
  searchRecords: QuickSearchRecord[];
  searchText: string;
  onSearchTextChange: (text: string) => void;
  selectedMembers: QuickSearchRecord[];
  onSelect: (record: QuickSearchRecord) => void;
};

export function AddMembersTemplate({
  isLoading,
  hasFailed,
  onRetry,
  searchRecords,
  searchText,
  onSearchTextChange,
  selectedMembers,
  onSelect,
}: AddMembersTemplateProps) {
  const { labels } = useTheme();
  return (
    <Container noPadding>
      <View style={column}>
        <SearchInput
          autoFocus
          autoCorrect={false}
          accessibilityLabel={t('search.title')}
          placeholder={`${t('search.title')}...`}
          returnKeyType="search"
          style={{ color: labels.primary }}
          value={searchText}
          onChangeText={onSearchTextChange}
        />
        <SearchResultsScrollView searchResults={selectedMembers} onSearchRecordPress={onSelect} />
      </View>
      {hasFailed && !isLoading ? (
        <RetryView onRetry={onRetry} />
      ) : (
        <SearchTemplate
          isSelectable
          isLoading={isLoading}
          searchRecords={searchRecords}
          searchText={searchText}
          selectedItems={selectedMembers}
          onSelect={onSelect}
        />
      )}
    </Container>
  );
}
