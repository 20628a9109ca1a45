import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { RepeatIcon } from '@/components/icons/RepeatIcon';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

import { useInkOnBlack } from './useInkOnBlack';

/** In the middle of its page, which can still be swiped around it. */
export function PictureFailure({ onRetry }: { onRetry: () => void }) {
  const { primary, secondary } = useInkOnBlack();
  return (
    <View style={styles.failure}>
      <Display color={secondary}>{t('errors.requestFailed')}</Display>
      <Pressable accessibilityLabel={t('controls.retry')} hitSlop={16} onPress={onRetry}>
        <RepeatIcon size={24} color={primary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 16, pointerEvents: 'box-none' },
});
