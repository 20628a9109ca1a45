import { useEffect, useRef } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export const FADE_MS = 200;

/** Fades content in when `shown` changes, and out before it is replaced. */
export function useFade(shown: unknown) {
  const opacity = useSharedValue(0);
  const isLeaving = useRef(false);

  useEffect(() => {
    isLeaving.current = false;
    opacity.set(withTiming(1, { duration: FADE_MS }));
  }, [shown, opacity]);

  return {
    fadeStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    /** Ignores further calls until `shown` changes. */
    fadeOut(onEnd: () => void) {
      if (isLeaving.current) return;
      isLeaving.current = true;
      opacity.set(withTiming(0, { duration: FADE_MS }));
      // Not cleared when the screen closes: the answer given on it counts.
      setTimeout(onEnd, FADE_MS);
    },
  };
}
