import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, type RefObject, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AddIcon } from '@/components/icons/AddIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { HomeIcon } from '@/components/icons/HomeIcon';
import { MessageIcon } from '@/components/icons/MessageIcon';
import { NotificationIcon } from '@/components/icons/NotificationIcon';
import { useHaptics } from '@/components/sheets/useHaptics';
import { getTabStyle } from '@/components/tabBars/getTabStyle';
import { useTheme } from '@/components/theme/useTheme';
import { useGetUnreadChatRoomsCount } from '@/data/chat/queries';
import { useNotificationBadge } from '@/data/notifications/badges';
import { useGetNewNotificationsCount } from '@/data/notifications/queries';
import type { TabRoutes } from '@/routes/routes';
import { inBoundary } from '@/screens/shared/inBoundary';
import { inWords } from '@/utils/inWords';

import { ChatRoomListNavigationScreen } from './ChatRoomListNavigationScreen';
import { HomeStackNavigator } from './HomeStackNavigator';
import { NotificationsNavigationScreen } from './NotificationsNavigationScreen';
import { SearchIcon } from './SearchIcon';
import { SearchNavigationScreen } from './SearchNavigationScreen';
import { useBadgeStyle } from './useBadgeStyle';
import { useCreateContentBottomSheet } from './useCreateContentBottomSheet';
import { useHomeBadge } from './useHomeBadge';

/** Inputs fixed to the bottom of a screen count on it, see `useKeyboardAnimation`. */
const BAR_HEIGHT = 50;

const Tab = createBottomTabNavigator<TabRoutes>();

const drawn = (Icon: ComponentType<IconProps>) => (tab: { focused: boolean; color: string }) => (
  <Icon size={24} stroke={tab.color} strokeWidth={tab.focused ? 1.8 : 1.5} />
);

/** The start of the signed-in app: four tabs, and a button between them that creates something. */
export function BottomTabNavigator() {
  const { background, border, labels } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const haptics = useHaptics();
  const { homeCount, markAsSeen } = useHomeBadge();
  const { newNotificationsCount } = useGetNewNotificationsCount();
  const { unreadChatRoomsCount } = useGetUnreadChatRoomsCount();
  const { refetchBadgeCount } = useNotificationBadge();
  const createSheet = useRef<CreateSheet>(null);
  const tabBarBadgeStyle = useBadgeStyle();

  const refreshBadges = (count: number) => () => {
    if (count > 0) haptics.light();
    void refetchBadgeCount();
  };

  return (
    <>
      <CreateContentSheet ref={createSheet} />
      <Tab.Navigator
        id="BottomTabNavigator"
        initialRouteName="HomeTab"
        screenLayout={inBoundary}
        screenOptions={(screen) => ({
          headerShown: false,
          sceneStyle: getTabStyle(screen),
          tabBarShowLabel: false,
          // On wide screens the badge would otherwise stand where the label ends.
          tabBarLabelPosition: 'below-icon',
          tabBarActiveTintColor: labels.primary,
          tabBarInactiveTintColor: labels.quaternary,
          tabBarHideOnKeyboard: false,
          tabBarIconStyle: styles.icon,
          tabBarBadgeStyle,
          tabBarStyle: [
            styles.bar,
            {
              height: BAR_HEIGHT + bottom,
              backgroundColor: background.primary,
              borderTopColor: border.primary,
            },
          ],
        })}
      >
        <Tab.Screen
          name="HomeTab"
          options={{
            tabBarAccessibilityLabel: inWords('Home', homeCount || undefined),
            tabBarIcon: drawn(HomeIcon),
            tabBarBadge: homeCount || undefined,
            tabBarBadgeStyle: [tabBarBadgeStyle, styles.homeBadge],
          }}
        >
          {() => <HomeStackNavigator onOpen={markAsSeen} />}
        </Tab.Screen>
        <Tab.Screen
          name="SearchTab"
          component={SearchNavigationScreen}
          options={{ tabBarAccessibilityLabel: 'Search', tabBarIcon: drawn(SearchIcon) }}
        />
        <Tab.Screen
          name="CreatePostBottomSheet"
          options={{ tabBarAccessibilityLabel: 'New Post', tabBarIcon: drawn(AddIcon) }}
          listeners={{
            tabPress(event) {
              event.preventDefault();
              createSheet.current?.show();
            },
          }}
        >
          {() => null}
        </Tab.Screen>
        <Tab.Screen
          name="NotificationsTab"
          component={NotificationsNavigationScreen}
          options={{
            tabBarAccessibilityLabel: inWords('Notifications', newNotificationsCount || undefined),
            tabBarIcon: drawn(NotificationIcon),
            tabBarBadge: newNotificationsCount || undefined,
          }}
          listeners={{ tabPress: refreshBadges(newNotificationsCount) }}
        />
        <Tab.Screen
          name="MessagesTab"
          component={ChatRoomListNavigationScreen}
          options={{
            tabBarAccessibilityLabel: inWords('Messages', unreadChatRoomsCount || undefined),
            tabBarIcon: drawn(MessageIcon),
            tabBarBadge: unreadChatRoomsCount || undefined,
          }}
          listeners={{ tabPress: refreshBadges(unreadChatRoomsCount) }}
        />
      </Tab.Navigator>
    </>
  );
}

type CreateSheet = { show: () => void };

/** A component of its own, because each navigation draws it again, which would draw all tabs. */
function CreateContentSheet({ ref }: { ref: RefObject<CreateSheet | null> }) {
  const { showBottomSheet } = useCreateContentBottomSheet();
  useImperativeHandle(ref, () => ({ show: showBottomSheet }));
  return null;
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 0.2, padding: 0, margin: 0 },
  // As high as the bar, and wide enough for a badge at the icon's corner.
  icon: { flex: 1, width: 40 },
  homeBadge: { fontWeight: '500' },
});
