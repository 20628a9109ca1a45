import { StyleSheet, useColorScheme, View } from 'react-native';
import { useTheme } from 'styled-components/native';

import { Skeleton } from '../skeleton/Skeleton';
import { Display } from '../typography/Display';
import { type BadgeStyle, getBadgeStyle } from './badgeStyle';
import { getTextColorBasedOnBackground } from './getTextColorBasedOnBackground';

type BadgeProps = {
  quantity?: number;
  badgeStyle?: BadgeStyle;
  hasToShowZero?: boolean;
  isLoading?: boolean;
  accessibilityLabel?: string;
};

export function Badge({
  quantity = 0,
  badgeStyle = 'red',
  hasToShowZero = false,
  isLoading = false,
  accessibilityLabel = 'Badge',
}: BadgeProps) {
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';

  if (isLoading) {
    return <Skeleton.Shape width={22} height={18} borderRadius={9} shouldAddMargin={false} />;
  }
  if (!quantity && !hasToShowZero) return null;

  const backgroundColor = getBadgeStyle(theme)[badgeStyle] || theme.messaging.red;
  return (
    <View
      testID="badge"
      accessibilityLabel={`${accessibilityLabel} with ${quantity} items`}
      style={[styles.pill, { backgroundColor }]}
    >
      <Display
        type="caption-secondary"
        color={getTextColorBasedOnBackground(
          theme,
          backgroundColor,
          isDark,
          badgeStyle !== 'brand',
        )}
      >
        {quantity}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 16,
    minHeight: 16,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 90,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
