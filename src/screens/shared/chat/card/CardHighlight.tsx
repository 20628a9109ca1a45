import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';

/** Lies behind what the member was led to, for four seconds, and fades away. */
export function CardHighlight() {
  const { highlight } = useTheme();
  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { backgroundColor: highlight.secondary }, fading]}
    />
  );
}

const fading = {
  animationName: { to: { opacity: 0 } },
  animationDelay: '4000ms',
  animationDuration: '500ms',
  animationFillMode: 'forwards',
} as const;
