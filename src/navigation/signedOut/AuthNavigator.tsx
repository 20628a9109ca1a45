/*
 * Builds the stack for signing in, signing up and onboarding. The first screen and the code screen
 * are part of this bundle, while the other three load on demand. Focus on the code screen also
 * starts loading the signed-in app, so that it may be ready once the code is accepted. The splash
 * callback is passed down to the first screen and to the onboarding, as this component doesn't
 * call it itself.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { getCommonHeaderOptions } from '@/navigation/getCommonHeaderOptions';
import { defaultScreenTransition } from '@/navigation/screenTransition';
import { useStackOptions } from '@/navigation/useStackOptions';
import { AuthenticationScreen } from '@/screens/auth/AuthenticationScreen';
import type { AuthRoutes, SplashProps } from '@/screens/auth/authRoutes';
import { OtpCodeVerificationScreen } from '@/screens/auth/OtpCodeVerificationScreen';
import { inBoundary } from '@/screens/shared/inBoundary';
import { lazyPart } from '@/utils/lazyPart';
import { loadPart } from '@/utils/loadPart';

import { loadSignedInApp } from '../loadSignedInApp';

const Stack = createNativeStackNavigator<AuthRoutes>();

// Few people need these screens, and everybody waits for the first one.
const SignupScreen = lazyPart(() => import('@/screens/auth/SignupScreen'), 'SignupScreen');
/**
 * Shares its header title with the signup screen, so the two read as steps of one signup.
 */
const CompleteProfileScreen = lazyPart(
  () => import('@/screens/auth/CompleteProfileScreen'),
  'CompleteProfileScreen',
);
/**
 * The second argument of `lazyPart` names the export to take from the module, so renaming the
 * component means changing the text too.
 */
const OnboardingModalNavigator = lazyPart(
  () => import('./OnboardingModalNavigator'),
  'OnboardingModalNavigator',
);

/** What a person sees without a session. */
export function AuthNavigator({ hideSplashScreen, shouldShowOnboarding }: SplashProps) {
  const { labels } = useTheme();
  // Later options win: the shared transition overrides the stack's own options, and the tint
  // overrides both. The two screens that need props are given as render functions, because a
  // component made inline would be a new type on each render and lose its state. The focus
  // listener runs again on each return to the code screen.
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      screenOptions={{
        ...useStackOptions(),
        ...defaultScreenTransition,
        headerTintColor: labels.primary,
      }}
    >
      <Stack.Screen name="Authentication" options={{ headerShown: false }}>
        {() => (
          <AuthenticationScreen
            hideSplashScreen={hideSplashScreen}
            shouldShowOnboarding={shouldShowOnboarding}
          />
        )}
      </Stack.Screen>
      <Stack.Screen
        name="OtpCodeVerification"
        component={OtpCodeVerificationScreen}
        options={{ title: '' }}
        // Loads the signed-in app while the member looks for the e-mail.
        listeners={{ focus: () => void loadPart(loadSignedInApp) }}
      />
      <Stack.Screen
        name="SignupScreen"
        component={SignupScreen}
        options={getCommonHeaderOptions(t('authentication.signupTitle'))}
      />
      <Stack.Screen
        name="CompleteProfileScreen"
        component={CompleteProfileScreen}
        options={getCommonHeaderOptions(t('authentication.signupTitle'))}
      />
      <Stack.Screen
        name="OnboardingModalNavigator"
        options={{ presentation: 'modal', headerShown: false }}
      >
        {() => <OnboardingModalNavigator hideSplashScreen={hideSplashScreen} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
