import { useColorScheme, useWindowDimensions } from 'react-native';

import { getTextColorBasedOnBackground } from '@/components/avatars/getTextColorBasedOnBackground';
import { useTheme } from '@/components/theme/useTheme';
import { useBrandedApp } from '@/data/session/useBrandedApp';

const HEIGHT = 18;

/** The badges of the tab bar, which has one height: their numbers don't grow with the text size. */
export function useBadgeStyle() {
  const theme = useTheme();
  const { fontScale } = useWindowDimensions();
  const isDarkMode = useColorScheme() === 'dark';
  const { isBrandedApp } = useBrandedApp();
  const backgroundColor = isBrandedApp ? theme.background.brand : theme.messaging.red;
  return {
    marginTop: 4,
    marginRight: -2,
    height: HEIGHT,
    minWidth: HEIGHT,
    fontSize: 11 / fontScale,
    lineHeight: (HEIGHT - 1) / fontScale,
    backgroundColor,
    color: getTextColorBasedOnBackground(theme, backgroundColor, isDarkMode, !isBrandedApp),
  };
}
