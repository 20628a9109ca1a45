import { useColorScheme } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

/** The colours of text on black, whatever the theme. */
export function useInkOnBlack() {
  const { labels, invertedLabels } = useTheme();
  return useColorScheme() === 'dark' ? labels : invertedLabels;
}
