import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from '@/api/storage';
import { getOnboardingUrl } from '@/api/urls/session';
import { isBrandedApp } from '@/config/brandedApp';
import { loadFonts } from '@/device/fonts/fonts';
import { getDeviceLanguage } from '@/device/language/language';
import { setLanguage } from '@/i18n/translate';
import { loadSignedInApp } from '@/navigation/loadSignedInApp';
import { isOnboardingDue, type OnboardingSettings } from '@/screens/auth/onboardingMark';
import { loadPart } from '@/utils/loadPart';

/** Does what must be done before the first screen, and decides whether onboarding comes first. */
export function useLoadAppSettings() {
  const [isLoadingComplete, setIsLoadingComplete] = useState(false);
  const [shouldShowOnboarding, setShouldShowOnboarding] = useState(false);

  useEffect(() => {
    loadResourcesAndData()
      .then(setShouldShowOnboarding)
      .catch((error: unknown) => console.warn('Error loading resources:', error))
      .finally(() => setIsLoadingComplete(true));
  }, []);

  const hideSplashScreen = async () => {
    if (isLoadingComplete) await SplashScreen.hideAsync();
  };

  return { isLoadingComplete, shouldShowOnboarding, hideSplashScreen };
}

async function loadResourcesAndData(): Promise<boolean> {
  // Here and not when the code loads: a phone keeps the code when its language changes.
  setLanguage(getDeviceLanguage());
  // Whoever needs it later meets a failure, too.
  preloadSignedInApp().catch(() => {});
  await SplashScreen.preventAutoHideAsync();
  await loadFonts();
  return isBrandedApp ? shouldStartWithOnboarding() : false;
}

/** A member's app loads while the start goes on; without a session nobody needs it yet. */
async function preloadSignedInApp() {
  if (await getStorageData(AUTH_TOKEN_STORAGE_KEY)) await loadPart(loadSignedInApp);
}

async function shouldStartWithOnboarding(): Promise<boolean> {
  const onboarding = await fetchRequest<OnboardingSettings>(getOnboardingUrl()).catch(
    (error: unknown) => void console.warn('Error fetching onboarding data:', error),
  );
  if (!onboarding) return false;
  return isOnboardingDue(onboarding).catch((error: unknown) => {
    console.warn('Error checking onboarding status:', error);
    return false;
  });
}
