/*
 * Starts the app and draws its root. Loading the module begins the fetch of session and fonts,
 * holds the splash screen and sets up crash reporting, before `App` is first drawn. `App` puts the
 * error boundary around the query client and the providers, so that it catches their failures too,
 * and draws the navigation inside them once the settings are loaded. While an update installs, a
 * skeleton takes the place of the navigation.
 */
import { DarkTheme } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { LogBox, useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { forgetUnshownAnswers } from '@/api/query/forgetUnshownAnswers';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { ErrorBoundary } from '@/components/containers/ErrorBoundary';
import {
  captureException,
  initializeSentry,
  registerNavigationContainer,
  setTag,
  wrapRoot,
} from '@/config/crashReporting/crashReporting';
import { endTraces } from '@/data/session/formerMember';
import { prefetchSession } from '@/data/session/sessionQueries';
import { showAlert } from '@/device/alert/alert';
import { loadFonts } from '@/device/fonts/fonts';
import { onNetworkChange } from '@/device/network/onNetworkChange';
import { unlockOrientation } from '@/device/orientation/orientation';
import { RootLayout } from '@/device/rootLayout/RootLayout';
import { hideSplashScreen, keepSplashScreen } from '@/device/splashScreen/splashScreen';
import { showToast } from '@/device/toast/showToast';
import { fetchUpdate, reloadApp } from '@/device/updates/updates';
import { t } from '@/i18n/translate';
import { awaitLaunchLink } from '@/navigation/linking/useLaunchState';
import Navigation from '@/navigation/Navigation';
import { NavigationSkeleton } from '@/navigation/NavigationSkeleton';
import { NavigationTracker } from '@/navigation/NavigationTracker';
import { closeAllWhenSure } from '@/routes/unsavedPages';

import { AppContextProvider } from './AppContextProvider';
import { UpdateMonitor } from './UpdateMonitor';
import { useLoadAppSettings } from './useLoadAppSettings';

/** The member reads "Downloading…" for a moment before the app starts anew. */
const RELOAD_DELAY_MS = 5000;

// Prefetches the session and the fonts while the rest of the code starts. Whoever waits for them
// handles a failure.
prefetchSession().catch(() => {});
loadFonts().catch(() => {});
keepSplashScreen().catch((error: unknown) => {
  setTag('type', 'splash-screen1');
  captureException(JSON.stringify(error));
});
// Runs in the same turn as the calls above. Their failure handlers run later, so a splash screen
// error finds the reporter already started.
initializeSentry();
// Finishes a sign-out that had no network: the phone may have been handed on since.
onNetworkChange((isConnected) => {
  // A failure is dropped here, and the next report of a connection tries again.
  if (isConnected) endTraces().catch(() => {});
});
LogBox.ignoreAllLogs();

function App() {
  // The scheme may be null; whatever isn't light counts as dark.
  const colorScheme = useColorScheme() === 'light' ? 'light' : 'dark';
  const rootBackgroundColor = colorScheme === 'dark' ? DarkTheme.colors.background : '#fff';
  // This `hideSplashScreen` hides the imported one inside `App`; `sayFailure` stands outside and
  // calls the import.
  const { isLoadingComplete, hideSplashScreen, shouldShowOnboarding } = useLoadAppSettings();
  // Held here because two places depend on it: the banner's text, and the choice between skeleton
  // and navigation.
  const { isUpdating, onUpdate } = useUpdate();

  useEffect(() => {
    unlockOrientation().catch((error: unknown) =>
      console.warn('Error unlocking the orientation:', error),
    );
  }, []);
  // The function is returned, not called, so React runs it as the cleanup when `App` unmounts.
  useEffect(() => awaitLaunchLink, []);

  return (
    <RootLayout backgroundColor={rootBackgroundColor}>
      <ErrorBoundary onError={sayFailure} onRetry={forgetUnshownAnswers}>
        <QueryClientProviderWrapper client={queryClient}>
          {/*
           * Outside the check below: what these providers read and ask for arrives while the splash
           * screen is still up.
           */}
          <AppContextProvider>
            {isLoadingComplete && (
              <NavigationTracker
                colorScheme={colorScheme}
                rootBackgroundColor={rootBackgroundColor}
                onReady={registerNavigationContainer}
              >
                <UpdateMonitor isUpdating={isUpdating} onUpdate={onUpdate} />
                {isUpdating ? (
                  <SafeAreaProvider>
                    <NavigationSkeleton />
                  </SafeAreaProvider>
                ) : (
                  <Navigation
                    hideSplashScreen={hideSplashScreen}
                    shouldShowOnboarding={shouldShowOnboarding}
                  />
                )}
                <StatusBar />
              </NavigationTracker>
            )}
          </AppContextProvider>
        </QueryClientProviderWrapper>
      </ErrorBoundary>
    </RootLayout>
  );
}

/** Whatever fails at the very start would stay hidden behind the splash screen. */
function sayFailure() {
  hideSplashScreen().catch(() => {});
  showAlert(t('errors.somethingWentWrong'));
}

/**
 * Keeps the flag that an update is being installed. `onUpdate` hands `install` to
 * `closeAllWhenSure` instead of calling it, so nothing is fetched and the flag stays down until
 * that function runs it. A failed fetch lowers the flag again, which brings the navigation back
 * and leaves the member free to try once more.
 */
function useUpdate() {
  const [isUpdating, setIsUpdating] = useState(false);

  const install = () => {
    // Raised before the fetch and not lowered on success, so the skeleton stays through the
    // download and the 5000 ms after it, until `reloadApp` runs.
    setIsUpdating(true);
    fetchUpdate().then(
      () => setTimeout(reloadApp, RELOAD_DELAY_MS),
      (error: unknown) => {
        console.error('Error fetching the update:', error);
        setIsUpdating(false);
        showToast(t('errors.somethingWentWrong'));
      },
    );
  };

  return { isUpdating, onUpdate: () => closeAllWhenSure(install) };
}

/**
 * Module code runs from top to bottom, so the reporter has been started before it wraps the root.
 */
export const Root = wrapRoot(App);
