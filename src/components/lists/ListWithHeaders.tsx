import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { List, type ListProps } from './List';

/** Whether the large header has left the list. */
export const LargeHeaderContext = createContext(false);

/** For what shows in the bar above a list once the large header has left it. */
export const useIsLargeHeaderGone = () => useContext(LargeHeaderContext);

type ListWithHeadersProps<Item> = Omit<ListProps<Item>, 'ListHeaderComponent'> & {
  /** The bar that stays above the list; several lists may also stand below one bar. */
  smallHeader?: ReactNode;
  onLargeHeaderChange?: (isGone: boolean) => void;
  /** Scrolls away with the rows; counts as gone when half of it is. */
  largeHeader: ReactNode;
  /** Between the large header and the rows. */
  largeHeaderSubtitle?: ReactNode;
};

export function ListWithHeaders<Item>({
  smallHeader,
  largeHeader,
  largeHeaderSubtitle,
  onLargeHeaderChange,
  onScroll,
  ...listProps
}: ListWithHeadersProps<Item>) {
  const [isGone, setIsGone] = useState(false);
  const headerHeight = useRef(0);

  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isNowGone = event.nativeEvent.contentOffset.y > headerHeight.current / 2;
    if (isNowGone !== isGone) {
      setIsGone(isNowGone);
      onLargeHeaderChange?.(isNowGone);
    }
    onScroll?.(event);
  };

  return (
    <LargeHeaderContext value={isGone}>
      <View style={styles.screen}>
        {smallHeader}
        <List
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          {...listProps}
          onScroll={handleScroll}
          ListHeaderComponent={
            <>
              <View
                onLayout={({ nativeEvent }) => {
                  headerHeight.current = nativeEvent.layout.height;
                }}
              >
                {largeHeader}
              </View>
              {largeHeaderSubtitle}
            </>
          }
        />
      </View>
    </LargeHeaderContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
