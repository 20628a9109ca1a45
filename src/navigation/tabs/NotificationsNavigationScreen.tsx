import { t } from '@/i18n/translate';

import { createAppStack } from '../createAppStack';
import { LinkingScreensGroup } from '../groups/LinkingScreensGroup';
import { SharedScreensGroup } from '../groups/SharedScreensGroup';
import { NotBuiltYetScreen } from '../NotBuiltYetScreen';
import { useTabStackOptions } from './useTabStackOptions';

const Stack = createAppStack();

export function NotificationsNavigationScreen() {
  return (
    <Stack.Navigator screenOptions={useTabStackOptions()}>
      <Stack.Screen
        name="Notifications"
        component={NotBuiltYetScreen}
        options={{ title: t('notifications.title') }}
      />
      {SharedScreensGroup(Stack)}
      {LinkingScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
