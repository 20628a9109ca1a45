import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { NotificationSettingsIcon } from '@/screens/notifications/NotificationSettingsIcon';
import { ReadAllNotificationsIcon } from '@/screens/notifications/ReadAllNotificationsIcon';
import { lazyPart } from '@/utils/lazyPart';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { useStackOptions } from '../useStackOptions';

const Stack = createAppStack();

const NotificationTopBarNavigator = lazyPart(
  () => import('@/screens/notifications/NotificationTopBarNavigator'),
  'NotificationTopBarNavigator',
);

/** A phone keeps this space by itself; the option is for browsers. */
const leftEnd = { headerLeftContainerStyle: { paddingStart: 16 } };

export function NotificationsNavigationScreen() {
  const theme = useTheme();
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
      <Stack.Screen
        name="Notifications"
        component={NotificationTopBarNavigator}
        options={{
          ...leftEnd,
          title: t('notifications.title'),
          headerLeft: () => <NotificationSettingsIcon />,
          headerRight: () => <ReadAllNotificationsIcon theme={theme} />,
        }}
      />
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
