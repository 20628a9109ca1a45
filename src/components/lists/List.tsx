import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';

import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';
import { PullToRefresh } from '@/device/refreshControl/PullToRefresh';

import { getKey } from './getKey';
import { holdRows } from './holdRows';
import { getEndListener, getListEnd, ListEndContext, type ListQuery } from './ListEnd';
import { RowBoundary } from './RowBoundary';

export type ListProps<Item> = Omit<FlashListProps<Item>, 'onEndReached' | 'ListFooterComponent'> & {
  ListFooterComponent?: ReactElement;
  ref?: Ref<FlashListRef<Item>>;
  /** The list asks it for more, and tells at its end how that goes. */
  query?: ListQuery;
  /** False keeps the list from being pulled for a while; without `onRefresh` it never can be. */
  canRefresh?: boolean;
  /** How many rows are drawn before their height is known. More follow while the screen has room. */
  firstRows?: number;
};

/** Enough for a screen: row by row, the first ones would appear late. */
const FIRST_ROWS = 15;

/**
 * The app's scrolling list. Rows are recycled: state inside a row outlives its item, so keep it
 * outside or take `useRecyclingState`. An empty list lets its message fill the height.
 */
export function List<Item>({
  query,
  onRefresh,
  refreshing,
  canRefresh = true,
  firstRows = FIRST_ROWS,
  progressViewOffset,
  renderItem,
  onScroll,
  contentContainerStyle,
  ListEmptyComponent,
  ...props
}: ListProps<Item>) {
  const { background, labels } = useTheme();
  const [hold] = useState(holdRows);
  const isListEmpty = !props.data?.length;
  const renderRow: typeof renderItem = (row) => (
    <RowBoundary record={row.item}>{() => renderItem?.(row)}</RowBoundary>
  );
  return (
    <ListEndContext value={{ query, isListEmpty, footer: props.ListFooterComponent }}>
      <FlashList
        keyExtractor={getKey}
        maintainVisibleContentPosition={hold.position}
        overrideProps={{ initialDrawBatchSize: firstRows }}
        keyboardShouldPersistTaps="handled"
        // Flat, because the scroll view of a sheet keeps only two styles of a list.
        contentContainerStyle={StyleSheet.flatten([column, styles.content, contentContainerStyle])}
        refreshControl={
          onRefresh ? (
            <PullToRefresh
              enabled={canRefresh}
              refreshing={Boolean(refreshing)}
              onRefresh={onRefresh}
              progressViewOffset={progressViewOffset}
              tintColor={labels.primary}
              progressBackgroundColor={background.secondary}
            />
          ) : undefined
        }
        // What tells of an empty list often changes with its query, and the rows need not.
        ListEmptyComponent={isListEmpty ? ListEmptyComponent : undefined}
        {...props}
        renderItem={renderRow}
        onScroll={(event) => {
          hold.onScroll(event);
          onScroll?.(event);
        }}
        onEndReached={getEndListener(query)}
        {...getListEnd(query)}
      />
    </ListEndContext>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
