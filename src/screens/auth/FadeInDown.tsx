import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

const DURATION_MS = 1000;
const DISTANCE = 25;

type FadeInDownProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Content that settles into its place from a little above when it is first drawn. */
export function FadeInDown({ children, style }: FadeInDownProps) {
  const opacity = useState(() => new Animated.Value(0))[0];
  const offset = useState(() => new Animated.Value(-DISTANCE))[0];

  useEffect(() => {
    const entry = Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: DURATION_MS / 2, useNativeDriver: true }),
      Animated.spring(offset, { toValue: 0, bounciness: 6, speed: 6, useNativeDriver: true }),
    ]);
    entry.start();
    return () => entry.stop();
  }, [opacity, offset]);

  return (
    <Animated.View style={[style, { opacity, transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}
