import { useTheme } from 'styled-components/native';

import { createAppStack } from './createAppStack';
import { LinkingScreensGroup } from './groups/LinkingScreensGroup';
import { registerScreens } from './groups/registerScreens';
import { rootScreens } from './groups/rootScreens';
import { SharedScreensGroup } from './groups/SharedScreensGroup';
import { useOpenPendingTarget } from './pendingTarget';
import { defaultScreenTransition } from './screenTransition';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';

const Stack = createAppStack();

/** The signed-in app: the tabs, and above them whatever covers them. */
export function RootNavigator() {
  const { background, labels } = useTheme();
  useOpenPendingTarget();

  return (
    <Stack.Navigator
      id="RootNavigator"
      screenOptions={{
        ...defaultScreenTransition,
        headerStyle: { backgroundColor: background.primary },
        headerShadowVisible: false,
        headerBackButtonDisplayMode: 'minimal',
        headerTintColor: labels.secondary,
        contentStyle: { backgroundColor: background.primary },
      }}
    >
      <Stack.Screen name="Root" component={BottomTabNavigator} options={{ headerShown: false }} />
      {registerScreens(Stack, rootScreens)}
      {LinkingScreensGroup(Stack)}
      {SharedScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
