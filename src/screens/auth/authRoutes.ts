import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { OnboardingSettings } from '@/data/session/onboardingRecords';

export type OnboardingRoutes = {
  OnboardingScreen: { onboarding?: OnboardingSettings } | undefined;
};

/** Every screen that can be reached without a session. */
export type AuthRoutes = {
  Authentication: { isFinishingRegistration?: boolean } | undefined;
  OtpCodeVerification: { email: string };
  SignupScreen: undefined;
  CompleteProfileScreen: { email: string };
  OnboardingModalNavigator: NavigatorScreenParams<OnboardingRoutes>;
};

export type AuthNavigation = NativeStackNavigationProp<AuthRoutes>;

export type SplashProps = {
  /** Does nothing once the splash screen is gone. */
  hideSplashScreen?: () => void;
  shouldShowOnboarding?: boolean;
};
