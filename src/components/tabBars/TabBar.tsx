import type { ReactElement, Ref } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

import type { BadgeStyle } from '../avatars/badgeStyle';
import { useHaptics } from '../sheets/useHaptics';
import { TabPills } from './TabPills';

export type Tab = {
  key: string;
  name: string;
  icon?: ReactElement;
  iconRight?: ReactElement;
};

type TabBarProps<T extends Tab> = {
  tabs: T[];
  activeTab: T;
  onTabPress: (tab: T) => void;
  /** New items by the tab's `name`. */
  tabCountMap?: Record<string, number>;
  badgeStyle?: BadgeStyle;
  scrollRef?: Ref<ScrollView>;
  onScroll?: (x: number) => void;
  /** Where a tab stands in the row. */
  onTabLayout?: (key: string, place: LayoutRectangle) => void;
};

/** Tabs driven by plain state; `TopTabBar` is the one of navigators. */
export function TabBar<T extends Tab>({
  tabs,
  activeTab,
  onTabPress,
  tabCountMap,
  badgeStyle,
  onTabLayout,
  ...scrolling
}: TabBarProps<T>) {
  const haptics = useHaptics();

  const pressTab = (key: string) => {
    haptics.light();
    const tab = tabs.find((one) => one.key === key);
    if (tab) onTabPress(tab);
  };

  const pills = tabs.map((tab) => ({
    key: tab.key,
    name: tab.name,
    icon: tab.icon,
    iconRight: tab.iconRight,
    testID: `tab-${tab.name}`,
    isActive: tab.key === activeTab.key,
    count: tabCountMap?.[tab.name],
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => onTabLayout?.(tab.key, nativeEvent.layout),
  }));
  return <TabPills pills={pills} onPress={pressTab} badgeStyle={badgeStyle} {...scrolling} />;
}
