import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, ButtonVariants } from '@/components/buttons/Button';
import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

import { CodeInput } from './CodeInput';
import { TopAuthenticationSection } from './TopAuthenticationSection';

const CODE_LENGTH = 6;

type CodeVerificationTemplateProps = {
  email: string;
  isLoading: boolean;
  /** Tells whether a code is on its way. */
  onPressResendCode: () => Promise<boolean>;
  submitOtpCode: (otpCode: string) => void;
};

export function CodeVerificationTemplate({
  email,
  isLoading,
  onPressResendCode,
  submitOtpCode,
}: CodeVerificationTemplateProps) {
  const { background, labels } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [isCodeResent, setIsCodeResent] = useState(false);

  const resend = async () => {
    setIsCodeResent(true);
    setIsCodeResent(await onPressResendCode());
  };

  return (
    <View style={{ flexGrow: 1, backgroundColor: background.primary }}>
      <TopAuthenticationSection
        title={t('codeVerification.title')}
        description={t('codeVerification.description', { email })}
      />
      <View style={{ width: '100%', marginTop: 34 }}>
        {isLoading ? (
          <Spinner />
        ) : (
          <CodeInput
            size={CODE_LENGTH}
            onChange={(code) => code.length === CODE_LENGTH && submitOtpCode(code)}
          />
        )}
      </View>
      <View style={{ width: '100%', marginTop: 'auto', paddingTop: 24, marginBottom: bottom + 32 }}>
        <Button
          variant={ButtonVariants.plain}
          title={t(isCodeResent ? 'codeVerification.codeResent' : 'codeVerification.resendCode')}
          textColor={isCodeResent ? labels.tertiary : background.brand}
          isDisabled={isLoading}
          onPress={isCodeResent ? undefined : () => void resend()}
          testID="resend-code-button"
        />
      </View>
    </View>
  );
}
