import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { isBrandedApp } from '@/config/brandedApp';
import { useGetOnboarding } from '@/data/session/queries';

import type { AuthNavigation, SplashProps } from './authRoutes';
import { isOnboardingDue } from './onboardingMark';

/** The carousel gets this long to slide over the screen before anything is drawn beneath it. */
const CAROUSEL_ENTRY_MS = 1000;

/**
 * Decides whether a branded build opens its onboarding first. The splash screen stays up until
 * either this screen or the carousel is there to be seen; the result says when to draw.
 */
export function useAuthenticationReady({ hideSplashScreen, shouldShowOnboarding }: SplashProps) {
  const navigation = useNavigation<AuthNavigation>();
  const { onboarding, isLoading } = useGetOnboarding({ enabled: isBrandedApp });
  const [isReady, setIsReady] = useState(false);
  const [isCarouselOpen, setIsCarouselOpen] = useState(false);

  const decide = useEffectEvent(async () => {
    const mayBeDue = isBrandedApp && shouldShowOnboarding && onboarding;
    if (mayBeDue && (await isOnboardingDue(onboarding).catch(warn))) {
      navigation.navigate('OnboardingModalNavigator', {
        screen: 'OnboardingScreen',
        params: { onboarding },
      });
      setIsCarouselOpen(true);
    } else {
      hideSplashScreen?.();
      setIsReady(true);
    }
  });

  useEffect(() => {
    if (!isLoading) void decide();
  }, [isLoading, onboarding, shouldShowOnboarding]);

  useEffect(() => {
    if (!isCarouselOpen) return;
    const timer = setTimeout(() => setIsReady(true), CAROUSEL_ENTRY_MS);
    return () => clearTimeout(timer);
  }, [isCarouselOpen]);

  return isReady;
}

const warn = (error: unknown) => console.warn('Error checking onboarding status:', error);
