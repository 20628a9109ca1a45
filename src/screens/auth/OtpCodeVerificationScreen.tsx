import { HeaderBackButton } from '@react-navigation/elements';
import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';

import { handleApiError } from '@/api/handleApiError';
import { alertRefusal } from '@/api/sayRefusal';
import { useTheme } from '@/components/theme/useTheme';
import { useGetApiKey, useSendOtpMutation } from '@/data/session/signIn';
import { panWindowOverKeyboard } from '@/device/softKeyboard/softKeyboard';
import { t } from '@/i18n/translate';

import type { AuthNavigation, AuthRoutes } from './authRoutes';
import { CodeVerificationTemplate } from './CodeVerificationTemplate';
import { DismissKeyboard } from './DismissKeyboard';

/** Takes the e-mailed code. The session that follows replaces the whole signed-out stack. */
export function OtpCodeVerificationScreen() {
  const navigation = useNavigation<AuthNavigation>();
  const { email } = useRoute<RouteProp<AuthRoutes, 'OtpCodeVerification'>>().params;
  const { labels } = useTheme();
  const { getApiKey } = useGetApiKey();
  const { sendOtpToken } = useSendOtpMutation();
  const [isLoading, setIsLoading] = useState(false);
  useFocusEffect(panWindowOverKeyboard);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <HeaderBackButton
          displayMode="minimal"
          tintColor={labels.primary}
          onPress={() => navigation.popTo('Authentication')}
        />
      ),
    });
  }, [navigation, labels.primary]);

  const submitOtpCode = (otpCode: string) => {
    setIsLoading(true);
    getApiKey({ email, otpCode })
      .catch(() => {}) // The mutation has told the member.
      .finally(() => setIsLoading(false));
  };

  const onPressResendCode = () =>
    sendOtpToken({ email }).then(
      ({ success = false }) => {
        if (!success) handleApiError({ errorMessage: t('errors.somethingWentWrong') });
        return success;
      },
      (error: Error) => {
        alertRefusal(error);
        return false;
      },
    );

  return (
    <DismissKeyboard>
      <CodeVerificationTemplate
        email={email}
        isLoading={isLoading}
        onPressResendCode={onPressResendCode}
        submitOtpCode={submitOtpCode}
      />
    </DismissKeyboard>
  );
}
