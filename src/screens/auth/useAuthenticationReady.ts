import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useGetOnboarding } from '@/data/session/queries';

import type { AuthNavigation, SplashProps } from './authRoutes';
import { isOnboardingDue } from './onboardingMark';

/** The carousel gets this long to slide over the screen before anything is drawn beneath it. */
const CAROUSEL_ENTRY_MS = 1000;

/**
 * Opens the pages that a branded build shows before its first sign-in. The splash screen stays up
 * until either this screen or the carousel is there to be seen; the result says when to draw.
 */
export function useAuthenticationReady({
  hideSplashScreen,
  shouldShowOnboarding = false,
}: SplashProps) {
  const navigation = useNavigation<AuthNavigation>();
  // Only reads the cached pages, which were prefetched while the app started. Nobody waits here for
  // late ones.
  const { onboarding } = useGetOnboarding({ enabled: false });
  const [isReady, setIsReady] = useState(!shouldShowOnboarding);
  const [isCarouselOpen, setIsCarouselOpen] = useState(false);

  const start = useEffectEvent(async () => {
    // This screen may open again after the pages have been seen.
    const isDue =
      shouldShowOnboarding && onboarding && (await isOnboardingDue(onboarding).catch(() => false));
    if (!isDue) {
      hideSplashScreen?.();
      setIsReady(true);
      return;
    }
    navigation.navigate('OnboardingModalNavigator', {
      screen: 'OnboardingScreen',
      params: { onboarding },
    });
    setIsCarouselOpen(true);
  });
  useEffect(() => void start(), []);

  useEffect(() => {
    if (!isCarouselOpen) return;
    const timer = setTimeout(() => setIsReady(true), CAROUSEL_ENTRY_MS);
    return () => clearTimeout(timer);
  }, [isCarouselOpen]);

  return isReady;
}
