import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';

const SHOWN_MS = 4000;
const FADE_MS = 500;

/** The params of the navigations whose highlight was shown: each one brings a new params object. */
const seenWays = new WeakSet<object>();

/** Highlights the message that the member was led to, for four seconds, and fades out. */
export function CardHighlight() {
  const { highlight } = useTheme();
  const { params: way } = useRoute();
  const isInFront = useIsFocused();
  // Remembered, or the animation would start again whenever the card is mounted again.
  const [isSeen, setIsSeen] = useState(() => way !== undefined && seenWays.has(way));
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => {
      if (way) seenWays.add(way);
      setIsSeen(true);
    }, SHOWN_MS + FADE_MS);
    return () => clearTimeout(timer);
  }, [isInFront, way]);
  if (isSeen) return null;
  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { backgroundColor: highlight.secondary }, fading]}
    />
  );
}

const fading = {
  animationName: { to: { opacity: 0 } },
  animationDelay: `${SHOWN_MS}ms`,
  animationDuration: `${FADE_MS}ms`,
  animationFillMode: 'forwards',
} as const;
