import { useEffect, useRef } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export const FADE_MS = 200;

/** What is shown fades in whenever it is another thing, and out before it gives way. */
export function useFade(shown: unknown) {
  const opacity = useSharedValue(0);
  const isLeaving = useRef(false);

  useEffect(() => {
    isLeaving.current = false;
    opacity.set(withTiming(1, { duration: FADE_MS }));
  }, [shown, opacity]);

  return {
    fadeStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    /** Takes no second call until something else is shown. */
    fadeOut(onEnd: () => void) {
      if (isLeaving.current) return;
      isLeaving.current = true;
      opacity.set(withTiming(0, { duration: FADE_MS }));
      // Also for a screen that closes meanwhile: the answer given on it counts.
      setTimeout(onEnd, FADE_MS);
    },
  };
}
