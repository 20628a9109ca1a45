/*
 * Lays out the notification lists and the chat threads as top tabs. Four of the five tabs mount
 * the same screen and differ only in the group given as their initial parameter; the fifth shows
 * the chat threads. Labels and counts are looked up by route name in two maps that go to the
 * custom tab bar, so a route's name has to agree in the route types, the maps and the screens
 * below.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';

import { TopTabBar } from '@/components/tabBars/TopTabBar';
import { useTopTabsLook } from '@/components/tabBars/useTopTabsLook';
import { useGetNewNotificationsCount } from '@/data/notifications/queries';
import type { NotificationGroup } from '@/data/notifications/records';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { t } from '@/i18n/translate';
import { AllChatThreadsScreen } from '@/screens/chat/threads/AllChatThreadsScreen';
import { inBoundary } from '@/screens/shared/inBoundary';

import { NotificationsScreen } from './NotificationsScreen';

/**
 * The group travels as a route parameter because one component serves several tabs. The threads
 * tab has a component of its own and takes no parameters.
 */
type TabRoutes = {
  InboxNotificationsScreen: { notificationGroup: NotificationGroup };
  MentionsNotificationsScreen: { notificationGroup: NotificationGroup };
  AllChatThreadScreen: undefined;
  FollowingNotificationsScreen: { notificationGroup: NotificationGroup };
  ArchivedNotificationsScreen: { notificationGroup: NotificationGroup };
};

/**
 * Created once, outside the component: a navigator made during rendering would be a new component
 * type each time and would remount the tabs.
 */
const Tabs = createMaterialTopTabNavigator<TabRoutes>();

export function NotificationTopBarNavigator() {
  const look = useTopTabsLook();
  const { isBrandedApp } = useBrandedApp();
  const { newInboxCount, newMentionsCount, unreadChatThreadsCount } = useGetNewNotificationsCount();
  // Built while rendering, so the labels are translated anew on each render instead of once when
  // the module loads.
  const tabNamesMap = {
    InboxNotificationsScreen: t('notifications.inbox'),
    MentionsNotificationsScreen: t('notifications.mentions'),
    AllChatThreadScreen: t('notifications.threads'),
    FollowingNotificationsScreen: t('notifications.following'),
    ArchivedNotificationsScreen: t('notifications.archived'),
  };
  // Following and archived have no entry here, so the tab bar finds no count for them.
  const tabCountMap = {
    InboxNotificationsScreen: newInboxCount,
    MentionsNotificationsScreen: newMentionsCount,
    AllChatThreadScreen: unreadChatThreadsCount,
  };

  return (
    <Tabs.Navigator
      {...look}
      screenLayout={inBoundary}
      tabBar={(props) => (
        <TopTabBar
          {...props}
          tabNamesMap={tabNamesMap}
          tabCountMap={tabCountMap}
          badgeStyle={isBrandedApp ? 'brand' : 'red'}
        />
      )}
    >
      <Tabs.Screen
        name="InboxNotificationsScreen"
        component={NotificationsScreen}
        initialParams={{ notificationGroup: 'inbox' }}
      />
      <Tabs.Screen
        name="MentionsNotificationsScreen"
        component={NotificationsScreen}
        initialParams={{ notificationGroup: 'mentions' }}
      />
      <Tabs.Screen name="AllChatThreadScreen" component={AllChatThreadsScreen} />
      <Tabs.Screen
        name="FollowingNotificationsScreen"
        component={NotificationsScreen}
        initialParams={{ notificationGroup: 'following' }}
      />
      <Tabs.Screen
        name="ArchivedNotificationsScreen"
        component={NotificationsScreen}
        initialParams={{ notificationGroup: 'archived' }}
      />
    </Tabs.Navigator>
  );
}
