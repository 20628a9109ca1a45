import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

type ProgressBarAnimation = { percentage: number; duration?: number; enabled?: boolean };

/**
 * The width of a bar's fill, which glides from one percentage to the next. The first one shows at
 * once, without motion.
 */
export function useProgressBarAnimation({
  percentage,
  duration = 1250,
  enabled = true,
}: ProgressBarAnimation) {
  const [value] = useState(() => new Animated.Value(percentage));
  const target = useRef(percentage);

  useEffect(() => {
    if (!enabled || target.current === percentage) return;
    target.current = percentage;
    // Widths can't be animated by the native driver.
    Animated.timing(value, { toValue: percentage, duration, useNativeDriver: false }).start();
  }, [value, percentage, duration, enabled]);

  const width = value.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return { width: enabled ? width : 0 };
}
