import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { ReactElement, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { keyboardInLists } from '@/device/softKeyboard/keyboardInLists';

import { getEndListener, getListEnd, ListEndContext, type ListQuery } from '../lists/ListEnd';
import { RowBoundary } from '../lists/RowBoundary';
import { Title } from '../typography/Title';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './useModalHandle';

type PickerSheetProps<Option> = {
  bottomSheetRef: Ref<SheetHandle>;
  title: string;
  options: Option[];
  /** Draws a `PickerRow`. */
  renderOption: (option: Option) => ReactElement;
  /** Stays under the title while the options scroll. */
  searchField?: ReactNode;
  /** Where the options come from. */
  query?: ListQuery;
  ListEmptyComponent?: ReactElement;
};

/** A sheet from which to pick out of many: spaces, tags, topics. */
export function PickerSheet<Option extends { id?: number | string }>({
  bottomSheetRef,
  title,
  options,
  renderOption,
  searchField,
  query,
  ListEmptyComponent,
}: PickerSheetProps<Option>) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      isModal
      accessibilityLabel={title}
      bottomSheetRef={bottomSheetRef}
      index={0}
      snapPoints={['80%']}
      enableDynamicSizing={false}
      topInset={top}
    >
      <View style={styles.title}>
        <Title type="tertiary" textAlign="left">
          {title}
        </Title>
      </View>
      {searchField}
      <ListEndContext value={{ query, isListEmpty: options.length === 0 }}>
        <BottomSheetFlatList
          {...keyboardInLists}
          ListEmptyComponent={ListEmptyComponent}
          onEndReached={getEndListener(query)}
          {...getListEnd(query)}
          data={options}
          keyExtractor={(option: Option) => String(option.id)}
          renderItem={({ item }: { item: Option }) => (
            <RowBoundary record={item}>{() => renderOption(item)}</RowBoundary>
          )}
          initialNumToRender={20}
          maxToRenderPerBatch={20}
          contentContainerStyle={{ paddingBottom: bottom + 24 }}
        />
      </ListEndContext>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingVertical: 12 },
});
