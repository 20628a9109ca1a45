/*
 * Wraps the onboarding screen in a stack of its own, which the signed-out stack presents as a
 * modal without a header.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTheme } from '@/components/theme/useTheme';
import type { OnboardingRoutes, SplashProps } from '@/screens/auth/authRoutes';
import { OnboardingScreen } from '@/screens/auth/OnboardingScreen';
import { inBoundary } from '@/screens/shared/inBoundary';

const Stack = createNativeStackNavigator<OnboardingRoutes>();

export function OnboardingModalNavigator({ hideSplashScreen }: SplashProps) {
  const { background } = useTheme();
  // The header is hidden here too, since the outer stack's option doesn't reach this one. The
  // screen is a render function so that it can receive the splash callback.
  return (
    <Stack.Navigator
      id="OnboardingModalNavigator"
      screenLayout={inBoundary}
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: background.primary },
      }}
    >
      <Stack.Screen name="OnboardingScreen">
        {() => <OnboardingScreen hideSplashScreen={hideSplashScreen} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
