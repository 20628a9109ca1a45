import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardAnimation } from './useKeyboardAnimation';

type AnimatedKeyboardAwareViewProps = {
  children?: ReactNode;
  /** The height below the content that the keyboard may cover. */
  paddingBottom?: number;
};

/** Stands at the bottom of a screen, above the phone's own bar, and goes up with the keyboard. */
export function AnimatedKeyboardAwareView({
  children,
  paddingBottom,
}: AnimatedKeyboardAwareViewProps) {
  const { bottom } = useSafeAreaInsets();
  // The tabs keep clear of the phone's bar; on a screen that covers them this is the lowest part.
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const ownSpace = isAboveTabs || paddingBottom !== undefined ? 0 : bottom;
  const { height } = useKeyboardAnimation(paddingBottom ?? (isAboveTabs ? undefined : bottom));
  const keyboardHeight = useAnimatedStyle(() => ({ height: height.get() }));
  return (
    <>
      {children}
      <View style={{ height: ownSpace }} />
      <Animated.View style={keyboardHeight} />
    </>
  );
}
