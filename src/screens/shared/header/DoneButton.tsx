/*
 * A text button that leaves the closing itself to the onPress of its caller.
 */
import type { PressableProps } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

/**
 * Children are left out because the text is fixed; color goes to that text and not to the
 * Pressable.
 */
type DoneButtonProps = Omit<PressableProps, 'children'> & { color?: string };

/** Closes whatever it stands above. */
export function DoneButton({ color, ...pressableProps }: DoneButtonProps) {
  const { labels } = useTheme();
  // The caller's props are spread last, so a label or hitSlop among them replaces the default.
  return (
    <Pressable accessibilityLabel={t('modal.done')} hitSlop={12} {...pressableProps}>
      <Display type="subhead-semibold" color={color ?? labels.primary} textAlign="right">
        {t('modal.done')}
      </Display>
    </Pressable>
  );
}
