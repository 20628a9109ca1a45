import { HeaderBackButton } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { Input } from '@/components/inputs/Input';
import { VStack } from '@/components/stacks/VStack';
import { useTheme } from '@/components/theme/useTheme';
import { getLegalLinks } from '@/config/addresses/legalLinks';
import { appConfig } from '@/config/appConfig';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { t } from '@/i18n/translate';

import { DismissKeyboard } from './DismissKeyboard';
import { FadeInDown } from './FadeInDown';
import { TermsAndPrivacyDisclaimer } from './TermsAndPrivacyDisclaimer';
import { TopAuthenticationSection } from './TopAuthenticationSection';
import { useIsLowWindow } from './useIsLowWindow';

type AuthenticationTemplateProps = {
  email: string;
  isEmailValid: () => boolean;
  isFinishingRegistration: boolean;
  isLoading: boolean;
  setEmail: (email: string) => void;
  shouldSeeLoginContent: boolean;
  onPressBack: () => void;
  onPressLogin: () => void;
  onPressSignup: () => void;
  onSubmit: () => void;
};

export function AuthenticationTemplate(props: AuthenticationTemplateProps) {
  const { isFinishingRegistration, shouldSeeLoginContent } = props;
  const { background, labels } = useTheme();
  const { canRegister } = useBrandedApp().brandedAppConfig;
  const hasBackControl = shouldSeeLoginContent && canRegister && !isFinishingRegistration;
  const isLowWindow = useIsLowWindow();
  const lowTop = hasBackControl ? 32 : 0;

  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: background.primary }}>
      <DismissKeyboard>
        <View style={styles.page}>
          <VStack spacing={24} style={{ flexGrow: 1, paddingTop: isLowWindow ? lowTop : 74 }}>
            <TopAuthenticationSection {...getTopTexts(props, Boolean(canRegister))} />
            {shouldSeeLoginContent && <LoginContent {...props} />}
          </VStack>
          <View style={styles.footer}>
            {!shouldSeeLoginContent && canRegister && <WelcomeContent {...props} />}
            <TermsAndPrivacyDisclaimer {...getLegalLinks()} />
          </View>
          {hasBackControl && (
            <View style={{ position: 'absolute', top: 8, left: 8 }}>
              <HeaderBackButton
                tintColor={labels.primary}
                displayMode="minimal"
                onPress={props.onPressBack}
              />
            </View>
          )}
        </View>
      </DismissKeyboard>
    </SafeAreaView>
  );
}

function getTopTexts(
  { isFinishingRegistration, shouldSeeLoginContent }: AuthenticationTemplateProps,
  canRegister: boolean,
) {
  const communityName = appConfig.appName;
  if (isFinishingRegistration) {
    return {
      title: t('authentication.thankYouMessage'),
      description: t('authentication.confirmEmailMessage'),
    };
  }
  if (shouldSeeLoginContent) {
    return {
      title: canRegister
        ? t('authentication.loginTitle')
        : t('authentication.welcomeTitle', { communityName }),
      description: t('authentication.loginDescription'),
    };
  }
  return {
    title: t('authentication.welcomeTitle', { communityName }),
    description: t('authentication.welcomeDescription', { communityName }),
  };
}

function LoginContent({
  email,
  isEmailValid,
  isLoading,
  setEmail,
  onSubmit,
}: AuthenticationTemplateProps) {
  const canSubmit = isEmailValid() && !isLoading;
  return (
    <FadeInDown style={column}>
      <VStack spacing={16}>
        <Input
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={canSubmit ? onSubmit : undefined}
          placeholder={t('authentication.inputPlaceholder')}
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          keyboardType="email-address"
          accessibilityLabel="Email Input"
          testID="input-email"
        />
        <RoundedButton
          title={t('authentication.submitButtonTitle')}
          size={RoundedButtonSizes.large}
          isDisabled={!canSubmit}
          isLoading={isLoading}
          onPress={onSubmit}
          accessibilityLabel="Continue Button"
          testID="button-continue"
        />
      </VStack>
    </FadeInDown>
  );
}

function WelcomeContent({ onPressLogin, onPressSignup }: AuthenticationTemplateProps) {
  return (
    <VStack spacing={16} style={[column, { marginBottom: 24 }]}>
      <FadeInDown>
        <RoundedButton
          title={t('authentication.loginButtonTitle')}
          size={RoundedButtonSizes.large}
          onPress={onPressLogin}
          accessibilityLabel="Log in Button"
          testID="button-log-in"
        />
      </FadeInDown>
      <FadeInDown>
        <RoundedButton
          title={t('authentication.signUpButtonTitle')}
          size={RoundedButtonSizes.large}
          variant={RoundedButtonVariants.secondary}
          onPress={onPressSignup}
          accessibilityLabel="Sign up Button"
          testID="button-sign-up"
        />
      </FadeInDown>
    </VStack>
  );
}

/** On a tablet a field from edge to edge is hard to take in. */
const column = { width: '100%', maxWidth: 480, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 10, paddingHorizontal: 20 },
  footer: { alignItems: 'center', paddingTop: 24, paddingBottom: 12 },
});
