import { useEffect, useEffectEvent } from 'react';
import { PixelRatio } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Debounce: only a value that has held this long moves the ring, which would stutter. */
const REST_MS = 1000;

type AnimatedCircularProgressProps = {
  /** From 0 to 100. */
  percentage?: number;
  /** The outer one. */
  radius?: number;
  borderWidth?: number;
  /** Of the part that is done, and of the whole ring below it. */
  color?: string;
  secondaryColor?: string;
  /** In milliseconds. */
  duration?: number;
  /** When false the ring jumps to its value. */
  shouldAnimate?: boolean;
  onAnimationEnd?: () => void;
};

/** A ring that fills clockwise from its top, always beginning empty. */
export function AnimatedCircularProgress({
  percentage = 0,
  radius = 100,
  borderWidth = 20,
  color,
  secondaryColor,
  duration = 1000,
  shouldAnimate = true,
  onAnimationEnd,
}: AnimatedCircularProgressProps) {
  const ringRadius = PixelRatio.roundToNearestPixel(radius) - borderWidth / 2;
  const circumference = 2 * Math.PI * ringRadius;
  const target = circumference * (1 - Math.min(percentage, 100) / 100);
  const offset = useSharedValue(circumference);

  const end = useEffectEvent(() => onAnimationEnd?.());
  const moveTo = useEffectEvent((nextOffset: number) => {
    const tellEnd = () => end();
    const move = withTiming(nextOffset, { duration: shouldAnimate ? duration : 0 }, (isAtEnd) => {
      'worklet';
      if (isAtEnd) scheduleOnRN(tellEnd);
    });
    offset.set(withDelay(REST_MS, move));
  });
  useEffect(() => {
    moveTo(target);
    return () => cancelAnimation(offset);
  }, [target, offset]);

  const arc = useAnimatedProps(() => ({ strokeDashoffset: offset.get() }));
  const ring = { cx: radius, cy: radius, r: ringRadius, strokeWidth: borderWidth, fill: 'none' };
  return (
    <Svg width={2 * radius} height={2 * radius} style={{ transform: [{ rotate: '-90deg' }] }}>
      <Circle {...ring} stroke={secondaryColor} strokeLinecap="round" />
      <AnimatedCircle
        {...ring}
        animatedProps={arc}
        stroke={color}
        strokeDasharray={[circumference]}
        strokeLinecap="round"
      />
    </Svg>
  );
}
