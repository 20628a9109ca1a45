import { useColorScheme } from 'react-native';

import { getTextColorBasedOnBackground } from '@/components/avatars/getTextColorBasedOnBackground';
import { useTheme } from '@/components/theme/useTheme';
import { useBrandedApp } from '@/data/session/useBrandedApp';

export function useBadgeStyle() {
  const theme = useTheme();
  const isDarkMode = useColorScheme() === 'dark';
  const { isBrandedApp } = useBrandedApp();
  const backgroundColor = isBrandedApp ? theme.background.brand : theme.messaging.red;
  return {
    marginTop: 4,
    marginRight: -2,
    height: 18,
    minWidth: 18,
    fontSize: 11,
    backgroundColor,
    color: getTextColorBasedOnBackground(theme, backgroundColor, isDarkMode, !isBrandedApp),
  };
}
