/*
 * Draws the search field above the spaces. The text belongs to the caller: typing goes out through
 * `onSearchTextChange` and shows once it comes back as `searchText`. Clearing takes the same way,
 * so the caller has one place to filter from.
 */
import { Pressable, StyleSheet } from 'react-native';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { SearchInput } from '@/components/inputs/SearchInput';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type SpacesSearchProps = { searchText?: string; onSearchTextChange?: (text: string) => void };

export function SpacesSearch({ searchText = '', onSearchTextChange }: SpacesSearchProps) {
  const { background, labels, separators } = useTheme();
  // The button to clear is there only while there is text. It calls the callback with `?.`, since
  // a caller may leave that out.
  return (
    <SearchInput
      accessibilityLabel={t('search.title')}
      backgroundColor={separators.translucent}
      containerStyle={styles.row}
      hasBorder={false}
      icon={<SearchIcon color={labels.quaternary} size={20} />}
      placeholder={`${t('search.title')}...`}
      value={searchText}
      onChangeText={onSearchTextChange}
      iconRight={
        searchText ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear Search"
            hitSlop={12}
            onPress={() => onSearchTextChange?.('')}
            style={[styles.clear, { backgroundColor: background.tertiary }]}
          >
            <CloseSmIcon color={labels.quaternary} />
          </Pressable>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20 },
  clear: { borderRadius: 99 },
});
