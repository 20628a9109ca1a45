/*
 * Builds the tab bar of the bookmarks from a single table of route names and tabs. That table
 * yields the tab order, the labels and the parameter that tells the shared screen component which
 * kind to load.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';

import { TopTabBar } from '@/components/tabBars/TopTabBar';
import { useTopTabsLook } from '@/components/tabBars/useTopTabsLook';
import { t } from '@/i18n/translate';
import { inBoundary } from '@/screens/shared/inBoundary';

import { BookmarksScreen } from './BookmarksScreen';
import type { BookmarksTab } from './tabTexts';

/**
 * The const assertion keeps the exact tab names, which the translation keys are built from, while
 * satisfies still checks them against BookmarksTab.
 */
const tabs = {
  BookmarksPostsScreen: 'posts',
  BookmarksCommentsScreen: 'comments',
  BookmarksEventsScreen: 'events',
  BookmarksCoursesScreen: 'courses',
  BookmarksMessagesScreen: 'messages',
} as const satisfies Record<string, BookmarksTab>;

type TabName = keyof typeof tabs;
/**
 * Object.keys returns plain strings, hence the cast; the tabs appear in the order written above.
 */
const tabNames = Object.keys(tabs) as TabName[];

const Tabs = createMaterialTopTabNavigator<Record<TabName, { bookmarkType: BookmarksTab }>>();

/** All that the member has bookmarked in the community. */
export function BookmarksTopBarNavigator() {
  const look = useTopTabsLook();
  // Labels are keyed by route name: BookmarksPostsScreen gets the text of bookmarks.posts.
  const tabNamesMap = Object.fromEntries(
    tabNames.map((name) => [name, t(`bookmarks.${tabs[name]}`, { count: 2 }, '')]),
  );
  return (
    <Tabs.Navigator
      {...look}
      screenLayout={inBoundary}
      tabBar={(props) => <TopTabBar {...props} tabNamesMap={tabNamesMap} />}
    >
      {tabNames.map((name) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={BookmarksScreen}
          initialParams={{ bookmarkType: tabs[name] }}
        />
      ))}
    </Tabs.Navigator>
  );
}
