import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { UserEngagementProvider } from '@/data/members/UserEngagementContext';
import { useUserSession } from '@/data/session/UserSessionContext';
import { CurrentSpaceProvider } from '@/data/spaces/CurrentSpaceContext';
import { AuthNavigator } from '@/navigation/signedOut/AuthNavigator';
import { usePart } from '@/utils/loadPart';

import { loadSignedInApp } from './loadSignedInApp';
import { NavigationSkeleton } from './NavigationSkeleton';
import { useLateSession } from './useLateSession';

type NavigationProps = { hideSplashScreen: () => void; shouldShowOnboarding: boolean };

/** Shows the signed-in app, the way to sign in, or a placeholder until it is known which. */
export default function Navigation(splash: NavigationProps) {
  return (
    <CurrentSpaceProvider>
      <UserEngagementProvider>
        {/*
         * The insets, which a phone knows from the start: without them nothing would be drawn at
         * first.
         */}
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <Content {...splash} />
        </SafeAreaProvider>
      </UserEngagementProvider>
    </CurrentSpaceProvider>
  );
}

function Content(splash: NavigationProps) {
  const { hasSession, isLoading, token } = useUserSession();
  const { hideSplashScreen, shouldShowOnboarding } = splash;

  // The signed-out screens hide the splash screen themselves, after their own decision.
  const applySplashRule = useEffectEvent(() => {
    if (token !== '' || (!isLoading && !shouldShowOnboarding)) hideSplashScreen();
  });
  useEffect(() => applySplashRule(), [token, shouldShowOnboarding, hideSplashScreen]);

  if (!isLoading && !hasSession) return <AuthNavigator {...splash} />;
  // The device's store has not been read yet; the splash screen is still up.
  return token ? <Member /> : null;
}

function Member() {
  const { isLoading } = useUserSession();
  const { isLate, failure, retry } = useLateSession();
  const SignedInApp = usePart(loadSignedInApp)?.SignedInApp;

  return (
    <>
      {SignedInApp && <SignedInApp failure={failure} onRetry={isLate ? retry : undefined} />}
      {((isLoading && !isLate) || !SignedInApp) && (
        <View style={StyleSheet.absoluteFill}>
          <NavigationSkeleton />
        </View>
      )}
    </>
  );
}
