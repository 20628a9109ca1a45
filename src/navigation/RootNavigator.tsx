import { useEffect } from 'react';

import { useInitializeIAP } from '@/data/purchases/useInitializeIAP';
import { useRegisterDevice } from '@/data/session/deviceRegistration';

import { createAppStack } from './createAppStack';
import { LinkingScreensGroup } from './groups/LinkingScreensGroup';
import { registerScreens } from './groups/registerScreens';
import { rootScreens } from './groups/rootScreens';
import { SharedScreensGroup } from './groups/SharedScreensGroup';
import { useOpenPendingTarget } from './pendingTarget';
import { useGetPushNotification } from './push/useGetPushNotification';
import { defaultScreenTransition } from './screenTransition';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';
import { useStackOptions } from './useStackOptions';
import { useUnsentNotice } from './useUnsentNotice';

const Stack = createAppStack();

/** The signed-in app: the tabs, and above them whatever covers them. */
export function RootNavigator() {
  useOpenPendingTarget();
  useRegisterDevice();
  useGetPushNotification();
  useUnsentNotice();
  const initializeIAP = useInitializeIAP();
  useEffect(() => initializeIAP());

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
