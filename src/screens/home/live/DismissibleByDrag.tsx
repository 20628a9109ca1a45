import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Pressable } from '@/components/buttons/Pressable';

const HIGHEST_OFFSET = -20;
/** A longer drag dismisses it. */
const DISMISSING_OFFSET = 50;
const AWAY = 200;
const FIRM_SPRING = { damping: 8, stiffness: 400 };

type DismissibleByDragProps = {
  onDismiss: () => void;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  backgroundColor: string;
  children: ReactNode;
};

/** Follows a finger downwards and leaves when it is let go far enough. */
export function DismissibleByDrag({
  onDismiss,
  onPress,
  style,
  backgroundColor,
  children,
}: DismissibleByDragProps) {
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);

  const drag = Gesture.Pan()
    // A tap stays a tap.
    .activeOffsetY([-5, 5])
    .onUpdate(({ translationY }) => {
      const reached = Math.max(HIGHEST_OFFSET, translationY);
      offset.set(reached);
      opacity.set(1 - Math.abs(reached) / 100);
    })
    .onEnd(({ translationY }) => {
      if (translationY > DISMISSING_OFFSET) {
        offset.set(withSpring(AWAY));
        opacity.set(withTiming(0, undefined, () => scheduleOnRN(onDismiss)));
        return;
      }
      const spring = translationY < 0 ? FIRM_SPRING : undefined;
      offset.set(withSpring(0, spring));
      opacity.set(withSpring(1));
    });

  const press = () => {
    // Browsers report a click at the end of a drag, too.
    if (Math.abs(offset.get()) < 1) onPress();
  };

  const moved = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[style, moved]}>
        <Pressable backgroundColor={backgroundColor} onPress={press}>
          {children}
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
}
