import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useSetAtom } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Spinner } from '@/components/buttons/Spinner';
import { RetryView } from '@/components/containers/RetryView';
import { ListWithHeaders } from '@/components/lists/ListWithHeaders';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { listHeightAtom } from '@/data/home/homeAtoms';

import { HomeLargeHeader } from './header/HomeLargeHeader';
import { HomeLargeHeaderSubtitle } from './header/HomeLargeHeaderSubtitle';
import { HomeSmallHeader } from './header/HomeSmallHeader';
import type { HomeTabListConfig } from './tabs/HomeTabListConfig';

type HomeListProps<Item> = HomeTabListConfig<Item> & {
  /** Of the bar on top, where it isn't the screen's own. */
  barColor?: string;
};

/** One list for all tabs: the headers stay as they are while the rows change. */
export function HomeList<Item>({ barColor, ...config }: HomeListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const setListHeight = useSetAtom(listHeightAtom);
  useScrollToTop(list);

  return (
    <ListWithHeaders
      ref={list}
      testID={config.testID}
      smallHeader={<HomeSmallHeader backgroundColor={barColor} />}
      largeHeader={<HomeLargeHeader />}
      largeHeaderSubtitle={
        <>
          <HomeLargeHeaderSubtitle />
          {config.top}
        </>
      }
      data={config.data}
      renderItem={config.renderItem}
      getItemType={config.getItemType}
      ItemSeparatorComponent={config.hasSeparators ? ItemSeparatorComponent : undefined}
      ListEmptyComponent={<EmptyList {...config} />}
      ListFooterComponent={config.isFetchingNextPage ? <NextPage /> : config.bottom}
      onEndReached={config.onEndReached}
      onEndReachedThreshold={0.5}
      refreshing={config.isRefetching}
      // A list that gains or loses this would be built anew.
      onRefresh={() => config.onRefresh?.()}
      canRefresh={config.canPullToRefresh ?? false}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
    />
  );
}

function EmptyList<Item>({
  isLoading,
  placeholder,
  hasFailed,
  onRefresh,
  shouldShowEmptyMessage,
  emptyMessage,
}: HomeTabListConfig<Item>) {
  const { height } = useWindowDimensions();
  if (isLoading) return placeholder;
  if (hasFailed) {
    return (
      <View style={{ minHeight: height / 2 }}>
        <RetryView onRetry={() => onRefresh?.()} />
      </View>
    );
  }
  if (!shouldShowEmptyMessage) return null;
  return (
    <View style={[styles.message, { minHeight: height / 2 }]}>
      <EmptyMessage {...emptyMessage} />
    </View>
  );
}

const NextPage = () => (
  <View style={styles.footer}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  // The banner of a live room lies over the end of the list.
  content: { paddingBottom: 72 },
  message: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  footer: { height: 100, justifyContent: 'center' },
});
