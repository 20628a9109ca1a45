import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { NotificationSettingsIcon } from '@/screens/notifications/NotificationSettingsIcon';
import { ReadAllNotificationsIcon } from '@/screens/notifications/ReadAllNotificationsIcon';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { NotBuiltYetScreen } from '../NotBuiltYetScreen';
import { useStackOptions } from '../useStackOptions';

const Stack = createAppStack();

export function NotificationsNavigationScreen() {
  const theme = useTheme();
  return (
    <Stack.Navigator screenOptions={{ ...useStackOptions(), headerTitleAlign: 'center' }}>
      <Stack.Screen
        name="Notifications"
        component={NotBuiltYetScreen}
        options={{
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
