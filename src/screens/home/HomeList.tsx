/*
 * Joins the configuration of one home tab to the shared list with its large header. Rows, paging
 * query and refresh handling come from the config, while scroll events go back up to the parent
 * through two callbacks. The measured height of the list is written to an atom for others to read.
 * When there are no rows, a helper chooses between placeholder, message and nothing.
 */
import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useSetAtom } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ListWithHeaders } from '@/components/lists/ListWithHeaders';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { listHeightAtom } from '@/data/home/homeAtoms';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';

import { HomeLargeHeader } from './header/HomeLargeHeader';
import { HomeLargeHeaderSubtitle } from './header/HomeLargeHeaderSubtitle';
import type { HomeTabListConfig } from './tabs/HomeTabListConfig';

/**
 * The config is typed by the item of its tab, so data and renderItem have to agree on it.
 */
type HomeListProps<Item> = {
  config: HomeTabListConfig<Item>;
  tab: HomeTabDescriptor;
  /** Whether the large header has left the list. */
  noteScrolling: (tab: HomeTabDescriptor, isScrolled: boolean) => void;
  /** While a list moves, no other is built. */
  onScroll: () => void;
};

/** What all home tabs have in common: the headers above their rows, and what shows without rows. */
export function HomeList<Item>({ config, tab, noteScrolling, onScroll }: HomeListProps<Item>) {
  // One ref serves both the list and useScrollToTop, which scrolls it up when the tab that is
  // already open is pressed again.
  const list = useRef<FlashListRef<Item>>(null);
  // Takes the setter alone, so a new height does not render this component again.
  const setListHeight = useSetAtom(listHeightAtom);
  useScrollToTop(list);

  return (
    <ListWithHeaders
      ref={list}
      testID={config.testID}
      largeHeader={<HomeLargeHeader />}
      onScroll={onScroll}
      onLargeHeaderChange={(isGone) => noteScrolling(tab, isGone)}
      largeHeaderSubtitle={
        <>
          <HomeLargeHeaderSubtitle tab={tab} />
          {config.top}
        </>
      }
      data={config.data}
      renderItem={config.renderItem}
      getItemType={config.getItemType}
      firstRows={config.firstRows}
      ItemSeparatorComponent={config.hasSeparators ? ItemSeparatorComponent : undefined}
      ListEmptyComponent={<EmptyList {...config} />}
      ListFooterComponent={config.bottom}
      query={config.query}
      onEndReachedThreshold={0.5}
      refreshing={config.isRefetching}
      onRefresh={config.canPullToRefresh ? config.onRefresh : undefined}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
    />
  );
}

/**
 * The order of the checks matters: while loading, the placeholder shows even if the config already
 * asks for the empty message. After that, a tab that wants no message gets nothing.
 */
function EmptyList<Item>({
  isLoading,
  placeholder,
  shouldShowEmptyMessage,
  emptyMessage,
}: HomeTabListConfig<Item>) {
  // Read before the early returns, as a hook must be. The message is centered in at least half the
  // window, so a window 800 high gives it 400.
  const { height } = useWindowDimensions();
  if (isLoading) return placeholder;
  if (!shouldShowEmptyMessage) return null;
  return (
    <View style={[styles.message, { minHeight: height / 2 }]}>
      <EmptyMessage {...emptyMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The banner of a live room lies over the end of the list.
  content: { paddingBottom: 72 },
  message: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
});
