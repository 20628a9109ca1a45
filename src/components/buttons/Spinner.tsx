/*
 * Shows the platform's activity indicator with a translated label for screen readers, in the
 * theme's brand colour unless the caller gives another.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';

type SpinnerProps = Pick<ActivityIndicatorProps, 'color' | 'size'>;

export function Spinner({ color, size = 'small' }: SpinnerProps) {
  const { background } = useTheme();
  return (
    <ActivityIndicator
      accessibilityLabel={t('controls.loading')}
      color={color ?? background.brand}
      size={size}
      testID="spinner"
    />
  );
}
