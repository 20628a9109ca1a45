import { useFocusEffect } from '@react-navigation/native';
import { useColorScheme } from 'react-native';

import { setNavigationBarButtons } from '@/device/systemBars/systemBars';

/** Pictures are shown on black: while the screen is in front, the phone's buttons are light. */
export function useDarkSystemBars() {
  const isDark = useColorScheme() === 'dark';
  useFocusEffect(() => {
    setNavigationBarButtons('light');
    return () => setNavigationBarButtons(isDark ? 'light' : 'dark');
  });
}
