import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

type SpinnerProps = Pick<ActivityIndicatorProps, 'color' | 'size'>;

export function Spinner({ color, size = 'small' }: SpinnerProps) {
  const { background } = useTheme();
  return <ActivityIndicator color={color ?? background.brand} size={size} testID="spinner" />;
}
