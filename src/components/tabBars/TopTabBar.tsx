import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';

import { column } from '@/components/containers/column';

import type { BadgeStyle } from '../avatars/badgeStyle';
import { useHaptics } from '../sheets/useHaptics';
import { TabPills } from './TabPills';

type TopTabBarProps = MaterialTopTabBarProps & {
  /** Display names by route name. */
  tabNamesMap: Record<string, string>;
  /** New items by route name. */
  tabCountMap?: Record<string, number>;
  badgeStyle?: BadgeStyle;
};

/** The bar starts to scroll once the chosen tab has been drawn as active. */
const SCROLL_DELAY_MS = 16;

/** The tab bar of the top-tab navigators. */
export function TopTabBar({
  state,
  navigation,
  descriptors,
  tabNamesMap,
  tabCountMap,
  badgeStyle,
}: TopTabBarProps) {
  const haptics = useHaptics();
  const bar = useRef<ScrollView>(null);
  const tabOffsets = useRef<Record<string, number>>({});

  /** Keeps the tab before the chosen one in view, at the left edge. */
  const scrollToTab = (index: number) => {
    const neighbour = index > 1 ? state.routes[index - 1] : undefined;
    const x = neighbour ? tabOffsets.current[neighbour.key] : 0;
    bar.current?.scrollTo({ x, animated: true });
  };

  const pressTab = (key: string) => {
    const index = state.routes.findIndex((route) => route.key === key);
    const { name, params } = state.routes[index]!;
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (event.defaultPrevented) return;

    haptics.light();
    requestAnimationFrame(() => {
      navigation.navigate(name, params);
      setTimeout(() => scrollToTab(index), SCROLL_DELAY_MS);
    });
  };

  const pills = state.routes.map((route, index) => ({
    key: route.key,
    name: tabNamesMap[route.name],
    testID: `tab-${route.name}`,
    isActive: index === state.index,
    count: tabCountMap?.[route.name],
    accessibilityLabel: descriptors[route.key]?.options.tabBarAccessibilityLabel,
    onLongPress: () => navigation.emit({ type: 'tabLongPress', target: route.key }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      tabOffsets.current[route.key] = nativeEvent.layout.x;
    },
  }));

  return (
    <View style={{ ...column, paddingVertical: 10 }}>
      <TabPills pills={pills} onPress={pressTab} badgeStyle={badgeStyle} scrollRef={bar} />
    </View>
  );
}
