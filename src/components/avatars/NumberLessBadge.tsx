/*
 * Draws a plain coloured dot for a badge without a count. It has no content, so padding and border
 * alone give its size: 4 + 2 on each side makes 12 across.
 */
import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { type BadgeStyle, getBadgeStyle } from './badgeStyle';

export function NumberLessBadge({ badgeStyle = 'red' }: { badgeStyle?: BadgeStyle }) {
  const theme = useTheme();
  return (
    <View
      testID="badge"
      accessibilityLabel="Number less badge"
      style={{
        padding: 4,
        borderRadius: 90,
        borderWidth: 2,
        borderColor: theme.background.primary,
        backgroundColor: getBadgeStyle(theme)[badgeStyle] || theme.messaging.red,
      }}
    />
  );
}
