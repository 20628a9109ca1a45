import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useBrandedApp } from '@/data/session/useBrandedApp';
import { panWindowOverKeyboard } from '@/device/softKeyboard/softKeyboard';
import { EMAIL_REGEX } from '@/utils/emailRegex';

import { AuthenticationTemplate } from './AuthenticationTemplate';
import type { AuthNavigation, AuthRoutes, SplashProps } from './authRoutes';
import { useAuthenticationReady } from './useAuthenticationReady';
import { useRequestCode } from './useRequestCode';

/** The first screen without a session: asks for the address that gets the one-time code. */
export function AuthenticationScreen(splash: SplashProps) {
  const navigation = useNavigation<AuthNavigation>();
  const { params } = useRoute<RouteProp<AuthRoutes, 'Authentication'>>();
  const isFinishingRegistration = params?.isFinishingRegistration ?? false;
  const { brandedAppConfig } = useBrandedApp();
  const [email, setEmail] = useState('');
  const [isLoggingIn, setIsLoggingIn] = useState(
    isFinishingRegistration || !brandedAppConfig.canRegister,
  );
  const { requestCode, isLoading } = useRequestCode();
  const isReady = useAuthenticationReady(splash);
  useFocusEffect(panWindowOverKeyboard);

  if (!isReady) return null;

  return (
    <AuthenticationTemplate
      email={email}
      isEmailValid={() => EMAIL_REGEX.test(email)}
      isFinishingRegistration={isFinishingRegistration}
      isLoading={isLoading}
      setEmail={setEmail}
      // The server may take the registration away later, and with it the choice.
      shouldSeeLoginContent={isLoggingIn || !brandedAppConfig.canRegister}
      onPressBack={() => setIsLoggingIn(false)}
      onPressLogin={() => setIsLoggingIn(true)}
      onPressSignup={() => navigation.navigate('SignupScreen')}
      onSubmit={() => requestCode(email)}
    />
  );
}
