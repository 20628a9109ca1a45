import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { TabBar } from '@/components/tabBars/TabBar';
import { activeTabAtom, tabBarOffsetAtom, tabCountMapAtom, tabsAtom } from '@/data/home/homeAtoms';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import { useBrandedApp } from '@/data/session/useBrandedApp';

/** Every list has a bar of its own. They stand as far to the side as the one that was pressed last. */
export function HomeTabBar({ ownTab }: { ownTab: HomeTabDescriptor }) {
  const { isBrandedApp } = useBrandedApp();
  const setActiveTab = useSetAtom(activeTabAtom);
  const [pressedTab, setPressedTab] = useState<HomeTabDescriptor>();
  const bar = useRef<ScrollView>(null);
  const ownOffset = useRef(0);
  const [offset, setOffset] = useAtom(tabBarOffsetAtom);
  useLayoutEffect(() => bar.current?.scrollTo({ x: offset, animated: false }), [offset]);

  // The bar answers at once, and a list that is opened for the first time takes longer.
  const pressTab = (tab: HomeTabDescriptor) => {
    setPressedTab(tab);
    const showList = () => {
      setPressedTab(undefined);
      setOffset(ownOffset.current);
      setActiveTab(tab);
    };
    requestAnimationFrame(() => setTimeout(showList));
  };
  return (
    <TabBar
      tabs={useAtomValue(tabsAtom)}
      activeTab={pressedTab ?? ownTab}
      onTabPress={pressTab}
      tabCountMap={useAtomValue(tabCountMapAtom)}
      badgeStyle={isBrandedApp ? 'brand' : 'red'}
      scrollRef={bar}
      onScroll={(x) => {
        ownOffset.current = x;
      }}
    />
  );
}
