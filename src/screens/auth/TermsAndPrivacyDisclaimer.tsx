import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { openLink } from '@/device/linkOpener/linkOpener';
import { t } from '@/i18n/translate';

type TermsAndPrivacyDisclaimerProps = { termsLink: string; privacyLink: string };

export function TermsAndPrivacyDisclaimer({
  termsLink,
  privacyLink,
}: TermsAndPrivacyDisclaimerProps) {
  return (
    <View style={{ marginBottom: 16 }}>
      <Line before={t('authentication.bottomText')} url={termsLink}>
        {t('authentication.signUpTerms')}
      </Line>
      <Line before={t('authentication.and')} url={privacyLink} after=".">
        {t('authentication.privacyPolicyLink')}
      </Line>
    </View>
  );
}

type LineProps = { before: string; url: string; children: string; after?: string };

function Line({ before, url, children, after }: LineProps) {
  const { background, labels } = useTheme();
  return (
    <Display type="caption" color={labels.tertiary}>
      {before}{' '}
      <Display
        type="caption"
        color={background.brand}
        accessibilityRole="link"
        onPress={() => openLink(url)}
      >
        {children}
      </Display>
      {after}
    </Display>
  );
}
