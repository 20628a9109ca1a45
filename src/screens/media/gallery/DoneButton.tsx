import type { StyleProp, ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

import { useInkOnBlack } from './useInkOnBlack';

type DoneButtonProps = { onPress: () => void; style?: StyleProp<ViewStyle> };

export function DoneButton({ onPress, style }: DoneButtonProps) {
  const { secondary } = useInkOnBlack();
  return (
    <Pressable accessibilityLabel={t('modal.done')} hitSlop={12} style={style} onPress={onPress}>
      <Display type="subhead-semibold" color={secondary} textAlign="right">
        {t('modal.done')}
      </Display>
    </Pressable>
  );
}
