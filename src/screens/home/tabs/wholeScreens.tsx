/* oxlint-disable no-restricted-imports -- a tab may be another feature's whole screen */
import type { ComponentType } from 'react';

import type { HomeTabDescriptor } from '@/data/home/homeTabs';
import type { HomeTabKind } from '@/data/session/records';
import { lazyPart } from '@/utils/lazyPart';

import type { HomeTabListConfig } from './HomeTabListConfig';

type WholeScreen = ComponentType<{ tab: HomeTabDescriptor }>;

const CustomScreenRenderer = lazyPart(
  () => import('@/screens/customPages/CustomScreenRenderer'),
  'CustomScreenRenderer',
);

/** Tabs that are no list: each is drawn as the only row of the screen's list. */
const wholeScreens: Partial<Record<HomeTabKind, WholeScreen>> = {
  leaderboard: lazyPart(
    () => import('@/screens/leaderboard/LeaderboardScreen'),
    'LeaderboardScreen',
  ),
  custom: ({ tab }) => <CustomScreenRenderer screenData={tab.data} />,
};

/** A kind that this release doesn't know has no rows at all. */
export function getWholeScreenConfig(tab: HomeTabDescriptor): HomeTabListConfig<HomeTabDescriptor> {
  const Screen = Object.hasOwn(wholeScreens, tab.kind) ? wholeScreens[tab.kind] : undefined;
  return {
    data: Screen ? [tab] : [],
    renderItem: ({ item }) => (Screen ? <Screen key={item.key} tab={item} /> : <></>),
    getItemType: ({ key }) => `screen-content-${key}`,
    isLoading: false,
    isRefetching: false,
    shouldShowEmptyMessage: false,
  };
}
