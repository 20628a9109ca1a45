import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { AuthNavigation, OnboardingRoutes, SplashProps } from './authRoutes';
import type { CarouselHandle } from './Carousel';
import { markOnboardingSeen } from './onboardingMark';
import { getOnboardingPages } from './onboardingPages';
import { OnboardingTemplate } from './OnboardingTemplate';

/** What a branded build shows before its first sign-in, once for each device. */
export function OnboardingScreen({ hideSplashScreen }: SplashProps) {
  const navigation = useNavigation<AuthNavigation>();
  const { onboarding } = useRoute<RouteProp<OnboardingRoutes, 'OnboardingScreen'>>().params ?? {};
  const [currentIndex, setCurrentIndex] = useState(0);
  const carousel = useRef<CarouselHandle>(null);

  // The splash screen has stayed up to hide the e-mail screen beneath.
  useEffect(() => void hideSplashScreen?.(), [hideSplashScreen]);

  // The pages count as seen however the member leaves them, the system's back key included.
  const rememberAsSeen = useEffectEvent(() => {
    if (onboarding) void markOnboardingSeen(onboarding);
  });
  useEffect(() => () => rememberAsSeen(), []);

  if (!onboarding) return null;

  const onNext = () => {
    const isLast = currentIndex === getOnboardingPages(onboarding).length - 1;
    if (isLast) navigation.goBack();
    else carousel.current?.next();
  };

  return (
    <OnboardingTemplate
      carouselRef={carousel}
      currentIndex={currentIndex}
      data={onboarding}
      onDismiss={() => navigation.goBack()}
      onNext={onNext}
      onPageChange={setCurrentIndex}
    />
  );
}
