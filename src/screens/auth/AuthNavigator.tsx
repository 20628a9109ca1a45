import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTheme } from 'styled-components/native';

import { defaultScreenTransition } from '@/navigation/screenTransition';

import { AuthenticationScreen } from './AuthenticationScreen';
import type { AuthRoutes, SplashProps } from './authRoutes';
import { OtpCodeVerificationScreen } from './OtpCodeVerificationScreen';

const Stack = createNativeStackNavigator<AuthRoutes>();

/** What a person sees without a session. */
export function AuthNavigator({ hideSplashScreen, shouldShowOnboarding }: SplashProps) {
  const { background, labels } = useTheme();
  return (
    <Stack.Navigator
      screenOptions={{
        ...defaultScreenTransition,
        headerShadowVisible: false,
        headerBackButtonDisplayMode: 'minimal',
        headerTintColor: labels.primary,
        headerStyle: { backgroundColor: background.primary },
        contentStyle: { backgroundColor: background.primary },
      }}
    >
      <Stack.Screen name="Authentication" options={{ headerShown: false }}>
        {() => (
          <AuthenticationScreen
            hideSplashScreen={hideSplashScreen}
            shouldShowOnboarding={shouldShowOnboarding}
          />
        )}
      </Stack.Screen>
      <Stack.Screen
        name="OtpCodeVerification"
        component={OtpCodeVerificationScreen}
        options={{ title: '' }}
      />
    </Stack.Navigator>
  );
}
