import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { NotificationSettingsIcon } from '@/screens/notifications/NotificationSettingsIcon';
import { ReadAllNotificationsIcon } from '@/screens/notifications/ReadAllNotificationsIcon';
import { lazyPart } from '@/utils/lazyPart';

import { leftEnd } from '../headerEnds';
import { Stack, TabStack } from './TabStack';

const NotificationTopBarNavigator = lazyPart(
  () => import('@/screens/notifications/NotificationTopBarNavigator'),
  'NotificationTopBarNavigator',
);

export function NotificationsNavigationScreen() {
  const theme = useTheme();
  return (
    <TabStack>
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
    </TabStack>
  );
}
