/*
 * Draws a count in a coloured pill, a skeleton while the count is loading, or nothing for zero.
 * The colour comes from the theme by style name, and the text colour is then chosen to suit that
 * background.
 */
import { StyleSheet, useColorScheme, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { Skeleton } from '../skeleton/Skeleton';
import { Display } from '../typography/Display';
import { displayStyles } from '../typography/displayStyles';
import { scale } from '../typography/scale';
import { type BadgeStyle, getBadgeStyle } from './badgeStyle';
import { getTextColorBasedOnBackground } from './getTextColorBasedOnBackground';

type BadgeProps = {
  quantity?: number;
  badgeStyle?: BadgeStyle;
  hasToShowZero?: boolean;
  isLoading?: boolean;
  /**
   * Only the start of what is read out: with the default and 3 items it becomes "Badge with 3
   * items".
   */
  accessibilityLabel?: string;
};

export function Badge({
  quantity = 0,
  badgeStyle = 'red',
  hasToShowZero = false,
  isLoading = false,
  accessibilityLabel = 'Badge',
}: BadgeProps) {
  // The hooks stand before the early returns, since React needs the same hooks on each render.
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';
  const { fontScale } = useWindowDimensions();

  // Loading is tested first, so the skeleton shows even while the quantity is still 0.
  if (isLoading) {
    return <Skeleton.Shape width={22} height={18} borderRadius={9} shouldAddMargin={false} />;
  }
  if (!quantity && !hasToShowZero) return null;

  // Red also steps in when the theme has no colour for the style.
  const backgroundColor = getBadgeStyle(theme)[badgeStyle] || theme.messaging.red;
  // As wide as it is high, so that a single digit stands in a circle at every text size.
  const minWidth = scale(displayStyles['caption-secondary'].lineHeight) * fontScale + 4;
  return (
    <View
      testID="badge"
      accessibilityLabel={`${accessibilityLabel} with ${quantity} items`}
      style={[styles.pill, { backgroundColor, minWidth }]}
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

/**
 * The 4 added to minWidth matches the two vertical paddings of 2, so change them together. There
 * is no maximum: 1500 is shown in full and widens the pill.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 16,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 90,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
