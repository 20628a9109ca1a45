import { HeaderBackButton } from '@react-navigation/elements';
import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useTheme } from 'styled-components/native';

import { panWindowOverKeyboard } from '@/device/softKeyboard/softKeyboard';
import { t } from '@/i18n/translate';
import { loadSignedInApp } from '@/navigation/loadSignedInApp';
import { loadPart } from '@/utils/loadPart';
import { handleApiError } from '@/api/handleApiError';

import type { AuthNavigation, AuthRoutes } from './authRoutes';
import { CodeVerificationTemplate } from './CodeVerificationTemplate';
import { DismissKeyboard } from './DismissKeyboard';
import { useGetApiKey } from '@/data/session/signIn';
import { useSendOtpMutation } from '@/data/session/signIn';

/** Takes the e-mailed code. The session that follows replaces the whole signed-out stack. */
export function OtpCodeVerificationScreen() {
  const navigation = useNavigation<AuthNavigation>();
  const { email } = useRoute<RouteProp<AuthRoutes, 'OtpCodeVerification'>>().params;
  const { labels } = useTheme();
  const { getApiKey } = useGetApiKey();
  const { sendOtpToken } = useSendOtpMutation();
  const [isLoading, setIsLoading] = useState(false);
  useFocusEffect(panWindowOverKeyboard);

  // While the member looks for the e-mail there is time for what comes after the code.
  useEffect(() => void loadPart(loadSignedInApp), []);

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
      .catch(() => {}) // The member has been told by then.
      .finally(() => setIsLoading(false));
  };

  const onPressResendCode = () => {
    sendOtpToken({ email }).catch(() =>
      handleApiError({ errorMessage: t('errors.somethingWentWrong') }),
    );
  };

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
