import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useLayoutEffect, useRef, useState } from 'react';
import { type LayoutRectangle, type ScrollView, useWindowDimensions } from 'react-native';

import { TabBar } from '@/components/tabBars/TabBar';
import { activeTabAtom, tabBarOffsetAtom, tabCountMapAtom, tabsAtom } from '@/data/home/homeAtoms';
import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import { useBrandedApp } from '@/data/session/useBrandedApp';

/** Between a tab that is scrolled into view and the side of the screen. */
const EDGE = 20;

/** The tab bar above one list. Every list has its own, and all share one scroll offset. */
export function HomeTabBar({ ownTab }: { ownTab: HomeTabDescriptor }) {
  const { isBrandedApp } = useBrandedApp();
  const setActiveTab = useSetAtom(activeTabAtom);
  const [pressedTab, setPressedTab] = useState<HomeTabDescriptor>();
  const bar = useRef<ScrollView>(null);
  const ownOffset = useRef(0);
  const [offset, setOffset] = useAtom(tabBarOffsetAtom);
  useLayoutEffect(() => bar.current?.scrollTo(offset), [offset]);

  const { width } = useWindowDimensions();
  const places = useRef<Record<string, LayoutRectangle>>({});

  /** The nearest scroll offset that shows the whole tab. */
  const getOffsetThatShows = ({ key }: HomeTabDescriptor) => {
    const place = places.current[key];
    if (!place) return ownOffset.current;
    const furthest = Math.max(0, place.x - EDGE);
    return Math.min(furthest, Math.max(ownOffset.current, place.x + place.width + EDGE - width));
  };

  // Marks the tab at once and shows its list after that, since building one takes a while.
  const pressTab = (tab: HomeTabDescriptor) => {
    setPressedTab(tab);
    const showList = () => {
      setPressedTab(undefined);
      setOffset({ x: ownOffset.current, animated: false });
      setActiveTab(tab);
      const x = getOffsetThatShows(tab);
      if (x !== ownOffset.current) requestAnimationFrame(() => setOffset({ x, animated: true }));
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
      onTabLayout={(key, place) => {
        places.current[key] = place;
      }}
    />
  );
}
