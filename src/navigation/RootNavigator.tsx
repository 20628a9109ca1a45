import { useTheme } from 'styled-components/native';

import { t } from '@/i18n/translate';

import { createAppStack } from './createAppStack';
import { getCommonHeaderOptions } from './getCommonHeaderOptions';
import { LinkingScreensGroup } from './groups/LinkingScreensGroup';
import { SharedScreensGroup } from './groups/SharedScreensGroup';
import { lazyScreen } from './lazyScreen';
import { NotBuiltYetScreen } from './NotBuiltYetScreen';
import { useOpenPendingTarget } from './pendingTarget';
import { defaultScreenTransition } from './screenTransition';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';

const Stack = createAppStack();

const NotFoundScreen = lazyScreen(() => import('./fallback/NotFoundScreen'), 'NotFoundScreen');
const CommunityNotFoundScreen = lazyScreen(
  () => import('./fallback/CommunityNotFoundScreen'),
  'CommunityNotFoundScreen',
);
const ProfileNotCreatedScreen = lazyScreen(
  () => import('./fallback/ProfileNotCreatedScreen'),
  'ProfileNotCreatedScreen',
);
const CompleteProfileInAppScreen = lazyScreen(
  () => import('./webViews/CompleteProfileInAppScreen'),
  'CompleteProfileInAppScreen',
);
const PaywallScreen = lazyScreen(() => import('./webViews/PaywallScreen'), 'PaywallScreen');
const CTAWebviewScreen = lazyScreen(
  () => import('./webViews/CTAWebviewScreen'),
  'CTAWebviewScreen',
);
const LiveStreamWebViewScreen = lazyScreen(
  () => import('./webViews/LiveStreamWebViewScreen'),
  'LiveStreamWebViewScreen',
);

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
      <Stack.Screen
        name="NotFound"
        component={NotFoundScreen}
        options={getCommonHeaderOptions('Oops!')}
      />
      <Stack.Screen
        name="CommunityNotFound"
        component={CommunityNotFoundScreen}
        options={getCommonHeaderOptions('Community not found')}
      />
      <Stack.Screen name="ProfileNotCreatedScreen" component={ProfileNotCreatedScreen} />
      <Stack.Screen
        name="CompleteProfileInAppScreen"
        component={CompleteProfileInAppScreen}
        options={{ title: t('authentication.createProfile'), headerBackVisible: false }}
      />
      <Stack.Screen
        name="CommunityNotAvailableScreen"
        component={NotBuiltYetScreen}
        options={{
          ...getCommonHeaderOptions(t('communityNotAvailable.title')),
          headerBackVisible: false,
        }}
      />
      <Stack.Screen
        name="ModalNavigator"
        component={NotBuiltYetScreen}
        options={{ presentation: 'modal', headerShown: false }}
      />
      <Stack.Screen
        name="CreateContentModalNavigator"
        component={NotBuiltYetScreen}
        options={{ presentation: 'fullScreenModal', headerShown: false }}
      />
      <Stack.Screen
        name="FullScreenModalNavigator"
        component={NotBuiltYetScreen}
        options={{ presentation: 'fullScreenModal', headerShown: false }}
      />
      <Stack.Screen
        name="PaywallScreen"
        component={PaywallScreen}
        options={getCommonHeaderOptions('Paywall')}
      />
      <Stack.Screen
        name="CTAWebviewScreen"
        component={CTAWebviewScreen}
        options={getCommonHeaderOptions('')}
      />
      <Stack.Screen
        name="LiveStreamWebViewScreen"
        component={LiveStreamWebViewScreen}
        options={{ headerShown: false }}
      />
      {LinkingScreensGroup(Stack)}
      {SharedScreensGroup(Stack)}
    </Stack.Navigator>
  );
}
