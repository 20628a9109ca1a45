import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useKeyboardAnimation } from './useKeyboardAnimation';

type AnimatedKeyboardAwareViewProps = {
  children?: ReactNode;
  /** What is free under the content anyhow. */
  paddingBottom?: number;
};

/** Pushes its content up while the keyboard is open. */
export function AnimatedKeyboardAwareView({
  children,
  paddingBottom,
}: AnimatedKeyboardAwareViewProps) {
  const { height } = useKeyboardAnimation(paddingBottom);
  const keyboardHeight = useAnimatedStyle(() => ({ height: height.get() }));
  return (
    <>
      {children}
      <Animated.View style={keyboardHeight} />
    </>
  );
}
