import { useEffect, useState } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from '@/api/storage';
import { getOnboardingUrl } from '@/api/urls/session';
import { isBrandedApp } from '@/config/brandedApp';
import { ONBOARDING_KEY } from '@/data/session/keys';
import { prefetchSession } from '@/data/session/sessionQueries';
import { loadFontsToDraw } from '@/device/fonts/fonts';
import { getDeviceLanguage } from '@/device/language/language';
import { hideSplashScreen, keepSplashScreen } from '@/device/splashScreen/splashScreen';
import { setLanguage } from '@/i18n/translate';
import { loadSignedInApp } from '@/navigation/loadSignedInApp';
import { isOnboardingDue, type OnboardingSettings } from '@/screens/auth/onboardingMark';
import { loadPart } from '@/utils/loadPart';
import { settleWithin } from '@/utils/settleWithin';

/** Time-out for loading the onboarding pages, for which the sign-in must not wait longer. */
const ONBOARDING_LIMIT_MS = 2000;

/** Time-out for a returning member's session and screens, after which a placeholder shows. */
const MEMBER_LIMIT_MS = 1000;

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

  const hideSplashScreenWhenLoaded = async () => {
    if (isLoadingComplete) await hideSplashScreen();
  };

  return {
    isLoadingComplete,
    shouldShowOnboarding,
    hideSplashScreen: hideSplashScreenWhenLoaded,
  };
}

async function loadResourcesAndData(): Promise<boolean> {
  // Set at each start and not when the code loads: a phone keeps the code when its language
  // changes.
  setLanguage(getDeviceLanguage());
  const isOnboardingFirst = shouldStartWithOnboarding().catch((error: unknown) => {
    console.warn('Error checking onboarding status:', error);
    return false;
  });
  const isMemberReady = settleWithin(MEMBER_LIMIT_MS, prepareMember());
  await keepSplashScreen();
  await loadFontsToDraw();
  await isMemberReady;
  return isOnboardingFirst;
}

/**
 * Loads what the first screen of a returning member needs, so that no placeholder is drawn for a
 * moment. Whatever fails or is late is asked for again where it is needed, and reported there.
 */
async function prepareMember() {
  if (!(await getStorageData(AUTH_TOKEN_STORAGE_KEY))) return;
  await Promise.all([loadPart(loadSignedInApp), prefetchSession()]);
}

/** Loads the pages, in one try, to where the first screen looks for them. Members never see them. */
async function shouldStartWithOnboarding(): Promise<boolean> {
  if (!isBrandedApp || (await getStorageData(AUTH_TOKEN_STORAGE_KEY))) return false;
  // Without a session, the usual headers still tell the language and the release.
  const load = () => fetchRequest<OnboardingSettings>(getOnboardingUrl(), {}, true);
  const request = apiClient.prefetchQuery(ONBOARDING_KEY, load, { retry: false });
  await settleWithin(ONBOARDING_LIMIT_MS, request);
  const onboarding = apiClient.getQueryData<OnboardingSettings>(ONBOARDING_KEY);
  return onboarding !== undefined && isOnboardingDue(onboarding);
}
