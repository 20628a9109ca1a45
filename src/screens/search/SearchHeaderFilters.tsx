import { useDeferredValue, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';
import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { FiltersWrapper } from './FiltersWrapper';
import { SearchFiltersComponent } from './SearchFiltersComponent';
import { SearchTypesComponent, type SearchTypesProps } from './SearchTypesComponent';

type SearchHeaderFiltersProps = SearchTypesProps & {
  searchText: string;
  onSearchTextChange: (text: string) => void;
};

/** The search field and, once there is a text, what narrows its results. */
export function SearchHeaderFilters({
  searchText,
  onSearchTextChange,
  ...types
}: SearchHeaderFiltersProps) {
  const { background, labels } = useTheme();
  const searchBar = useRef<TextInput>(null);
  // Deferred, so that the first letter shows before all these pills are drawn.
  const isSearching = useDeferredValue(searchText !== '');
  return (
    <Animated.View entering={FadeInDown.duration(300)} exiting={FadeOutDown.duration(300)}>
      <View style={{ paddingHorizontal: 20, backgroundColor: background.primary }}>
        <Input
          inputRef={searchBar}
          accessibilityLabel="Search"
          testID="search-input"
          placeholder={`${t('search.title')}...`}
          icon={<SearchIcon size={20} color={labels.tertiary} />}
          iconRight={
            searchText ? (
              <Pressable
                {...keepFieldFocused}
                accessibilityLabel="Clear"
                hitSlop={12}
                onPress={() => onSearchTextChange('')}
              >
                <CloseSmIcon size={20} color={labels.tertiary} />
              </Pressable>
            ) : undefined
          }
          autoCorrect={false}
          returnKeyType="search"
          value={searchText}
          onChangeText={onSearchTextChange}
        />
      </View>
      {isSearching ? (
        <>
          <SearchTypesComponent {...types} />
          <SearchFiltersComponent selectedType={types.selectedType} searchBarRef={searchBar} />
        </>
      ) : (
        searchText !== '' && (
          <>
            <PlaceholderPills />
            <PlaceholderPills paddingTop={8} />
          </>
        )
      )}
    </Animated.View>
  );
}

const PlaceholderPills = ({ paddingTop }: { paddingTop?: number }) => (
  <FiltersWrapper paddingTop={paddingTop}>
    {[1, 2, 3, 4].map((key) => (
      <Skeleton.Shape key={key} width={100} height={36} borderRadius={18} shouldAddMargin={false} />
    ))}
  </FiltersWrapper>
);
