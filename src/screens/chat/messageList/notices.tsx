import { StyleSheet, View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/** Takes the composer's place. */
function Notice({ text }: { text: string }) {
  const { background, labels } = useTheme();
  return (
    <AnimatedKeyboardAwareView>
      <View style={styles.frame}>
        <View style={[styles.box, { backgroundColor: background.secondary }]}>
          <Display color={labels.secondary}>{text}</Display>
        </View>
      </View>
    </AnimatedKeyboardAwareView>
  );
}

export const MessagingDisabledMessage = () => <Notice text={t('chat.messagingDisabled')} />;
export const NotMemberMessage = () => <Notice text={t('chat.notMemberMessage')} />;

const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: 16, paddingVertical: 12 },
  box: { borderRadius: 12, paddingVertical: 14, paddingHorizontal: 16, alignItems: 'center' },
});
