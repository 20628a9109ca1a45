import { StyleSheet } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { Container } from '@/components/containers/Container';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/** In place of a checkout that has reported a payment which the platform doesn't know yet. */
export function PaidAlready({ onPayAgain }: { onPayAgain: () => void }) {
  return (
    <Container style={styles.screen}>
      <Display style={styles.text}>{t('lockscreen.paywalls.mayBePaid')}</Display>
      <RoundedButton
        title={t('lockscreen.paywalls.payAgain')}
        size={RoundedButtonSizes.large}
        isFullWidth={false}
        onPress={onPayAgain}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 24 },
  text: { textAlign: 'center' },
});
