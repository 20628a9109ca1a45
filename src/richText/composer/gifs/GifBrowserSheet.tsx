import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { type RefObject, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';
import { useDebouncedValue } from '@/components/inputs/useDebouncedValue';
import { List } from '@/components/lists/List';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import type { GifResult } from '@/data/gifs/records';
import { useGifsApi } from '@/data/gifs/useGifsApi';
import { t } from '@/i18n/translate';

import { GifBrowserSkeleton } from './GifBrowserSkeleton';
import { GifItem } from './GifItem';

const TYPING_PAUSE_MS = 500;

type GifBrowserSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  onPick: (gif: GifResult) => void;
};

/** The popular GIFs, or those for a search text, which stays until one of them is picked. */
export function GifBrowserSheet({ bottomSheetRef, onPick }: GifBrowserSheetProps) {
  const [searchText, setSearchText] = useState('');
  const { gifs, isLoading, ...query } = useGifsApi(useDebouncedValue(searchText, TYPING_PAUSE_MS));
  const renderScrollView = useBottomSheetScrollableCreator();

  const pick = (gif: GifResult) => {
    setSearchText('');
    onPick(gif);
  };
  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('gif.placeholder')}
      bottomSheetRef={bottomSheetRef}
      enableDynamicSizing={false}
    >
      <View style={styles.search}>
        <Input
          icon={<SearchIcon size={20} />}
          iconRight={
            searchText.trim() ? <ClearButton onPress={() => setSearchText('')} /> : undefined
          }
          placeholder={t('gif.placeholder')}
          value={searchText}
          onChangeText={setSearchText}
        />
      </View>
      {isLoading ? (
        <GifBrowserSkeleton />
      ) : (
        <View accessibilityLabel="Gif List" role="list" style={styles.list}>
          <List
            data={gifs}
            query={query}
            masonry
            numColumns={2}
            // The order of the service: the best ones stand at the top.
            optimizeItemArrangement={false}
            renderItem={({ item }) => <GifItem item={item} onPress={pick} />}
            renderScrollComponent={renderScrollView}
            contentContainerStyle={styles.content}
            ListEmptyComponent={<EmptyMessage description={t('gif.noGifsFound')} />}
          />
        </View>
      )}
    </BottomSheet>
  );
}

function ClearButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityLabel="Clear"
      accessibilityRole="button"
      hitSlop={12}
      onPress={onPress}
    >
      <CloseSmIcon />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 20, paddingVertical: 12 },
  list: { flex: 1 },
  content: { paddingHorizontal: 12, paddingBottom: 92 },
});
