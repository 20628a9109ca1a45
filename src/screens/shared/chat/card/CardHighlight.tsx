import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';

const SHOWN_MS = 4000;
const FADE_MS = 500;

/** The params of screens whose highlight was seen: each way to a message brings its own. */
const seenWays = new WeakSet<object>();

/** Lies behind what the member was led to, for four seconds, and fades away. */
export function CardHighlight() {
  const { highlight } = useTheme();
  const { params: way } = useRoute();
  const isInFront = useIsFocused();
  // The animation would begin anew whenever the card comes back into sight.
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
