import { createAppStack } from './createAppStack';
import { LinkingScreensGroup } from './groups/LinkingScreensGroup';
import { registerScreens } from './groups/registerScreens';
import { rootScreens } from './groups/rootScreens';
import { SharedScreensGroup } from './groups/SharedScreensGroup';
import { useOpenPendingTarget } from './pendingTarget';
import { defaultScreenTransition } from './screenTransition';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';
import { useStackOptions } from './useStackOptions';

const Stack = createAppStack();

/** The signed-in app: the tabs, and above them whatever covers them. */
export function RootNavigator() {
  useOpenPendingTarget();

  return (
    <Stack.Navigator
      id="RootNavigator"
      screenOptions={{ ...useStackOptions(), ...defaultScreenTransition }}
    >
      <Stack.Screen name="Root" component={BottomTabNavigator} options={{ headerShown: false }} />
      {registerScreens(Stack, rootScreens)}
      {LinkingScreensGroup(Stack)}
      {SharedScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
