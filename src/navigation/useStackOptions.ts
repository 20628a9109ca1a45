import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';

/**
 * For browsers: a space at both ends of the header, and a long title kept off the buttons. Phones
 * do so by themselves, and their stacks don't know these options.
 */
const browserHeader = {
  headerLeftContainerStyle: { minWidth: 'min-content' },
  headerRightContainerStyle: { paddingEnd: 16, minWidth: 'min-content' },
  headerTitleContainerStyle: { flexShrink: 1 },
};

/** The look that the headers of all stacks share. */
export function useStackOptions(): NativeStackNavigationOptions {
  const { background, labels } = useTheme();
  return {
    ...browserHeader,
    headerStyle: { backgroundColor: background.primary },
    headerShadowVisible: false,
    headerBackButtonDisplayMode: 'minimal',
    headerTintColor: labels.secondary,
    headerTitleStyle: {
      fontFamily: getFontFamily('600'),
      fontSize: scale(17),
      color: labels.primary,
    },
    contentStyle: { backgroundColor: background.primary },
  };
}
