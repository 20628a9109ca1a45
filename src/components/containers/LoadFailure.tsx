import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { RepeatIcon } from '@/components/icons/RepeatIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import { useBackOnline } from '@/utils/useBackOnline';

type LoadFailureProps = {
  /** Also called when the line is back. */
  onRetry: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** In the place of a picture, a player or a page that did not load. */
export function LoadFailure({ onRetry, color, style }: LoadFailureProps) {
  const { labels } = useTheme();
  const ink = color ?? labels.secondary;
  useBackOnline(true, onRetry);
  return (
    <View style={[styles.failure, style]}>
      <Display color={ink}>{t('errors.requestFailed')}</Display>
      <Pressable accessibilityLabel={t('controls.retry')} hitSlop={16} onPress={onRetry}>
        <RepeatIcon size={24} color={ink} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    // Whatever lies around the button can still be swiped.
    pointerEvents: 'box-none',
  },
});
