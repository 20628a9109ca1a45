import { lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { CurrentSpaceProvider } from '@/contexts/CurrentSpaceContext';
import { PostDraftProvider } from '@/contexts/PostDraftContext';
import { UserEngagementProvider } from '@/contexts/UserEngagementContext';
import { useUserSession } from '@/contexts/UserSessionContext';
import { AuthNavigator } from '@/screens/auth/AuthNavigator';

import { loadSignedInApp } from './loadSignedInApp';
import { NavigationSkeleton } from './NavigationSkeleton';

const SignedInApp = lazy(() =>
  loadSignedInApp().then((module) => ({ default: module.SignedInApp })),
);

type NavigationProps = { hideSplashScreen: () => void; shouldShowOnboarding: boolean };

/** Shows the signed-in app, the way to sign in, or a placeholder until it is known which. */
export default function Navigation({ hideSplashScreen, shouldShowOnboarding }: NavigationProps) {
  const { token, isLoading } = useUserSession();

  // The signed-out screens hide the splash screen themselves, after their own decision.
  const applySplashRule = useEffectEvent(() => {
    if (token !== '' || (!isLoading && !shouldShowOnboarding)) hideSplashScreen();
  });
  useEffect(() => applySplashRule(), [token, shouldShowOnboarding, hideSplashScreen]);

  return (
    <CurrentSpaceProvider>
      <UserEngagementProvider>
        <PostDraftProvider>
          <SafeAreaProvider>
            <Content
              hideSplashScreen={hideSplashScreen}
              shouldShowOnboarding={shouldShowOnboarding}
            />
          </SafeAreaProvider>
        </PostDraftProvider>
      </UserEngagementProvider>
    </CurrentSpaceProvider>
  );
}

function Content(splash: NavigationProps) {
  const { hasSession, isLoading, token } = useUserSession();
  if (!isLoading && !hasSession) return <AuthNavigator {...splash} />;
  // The device's store has not been read yet; the splash screen is still up.
  if (!token) return null;
  return (
    <>
      {/* One placeholder for all that loads: drawing it anew at each step would take longer. */}
      <Suspense fallback={isLoading ? null : <NavigationSkeleton />}>
        <SignedInApp />
      </Suspense>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <NavigationSkeleton />
        </View>
      )}
    </>
  );
}
