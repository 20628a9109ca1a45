import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useWindowDimensions } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';
import { LARGEST_BAR_GROWTH } from '@/components/typography/textGrowth';

const END_SPACE = 16;

/**
 * For browsers: a space at the end of the header, a title in its middle, and a long one kept off the
 * buttons. Phones do so by themselves, and their stacks don't know these options.
 */
const browserHeader = {
  // As wide as the other side, whose space is no part of what both share.
  headerLeftContainerStyle: { flexBasis: END_SPACE, minWidth: 'min-content' },
  headerRightContainerStyle: { paddingEnd: END_SPACE, minWidth: 'min-content' },
  headerTitleContainerStyle: { flexShrink: 1 },
};

/** The look that the headers of all stacks share. */
export function useStackOptions(): NativeStackNavigationOptions {
  const { background, labels } = useTheme();
  const { fontScale } = useWindowDimensions();
  return {
    ...browserHeader,
    headerStyle: { backgroundColor: background.primary },
    headerShadowVisible: false,
    headerBackButtonDisplayMode: 'minimal',
    headerTintColor: labels.secondary,
    headerTitleStyle: {
      fontFamily: getFontFamily('600'),
      // The navigator's own titles know no largest growth.
      fontSize: scale(17) * Math.min(1, LARGEST_BAR_GROWTH / fontScale),
      color: labels.primary,
    },
    contentStyle: { backgroundColor: background.primary },
  };
}
