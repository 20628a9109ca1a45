import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';

import { Display } from '../typography/Display';

type SwipeableActionProps = {
  actionTitle: string;
  actionBackgroundColor?: string;
  actionTextColor?: string;
  onPress?: () => void;
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
};

const WIDTH = 90;

/** The panel behind a row's right end. */
export function SwipeableAction({
  actionTitle,
  actionBackgroundColor,
  actionTextColor,
  onPress,
  progress,
}: SwipeableActionProps) {
  const { background, grays } = useTheme();
  const slideIn = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(progress.get(), [0, 1], [WIDTH, 0], Extrapolation.CLAMP) },
    ],
  }));
  return (
    <Animated.View style={[styles.panel, slideIn]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => onPress?.()}
        style={[styles.button, { backgroundColor: actionBackgroundColor ?? grays.primary }]}
      >
        <Display type="subhead-bold" color={actionTextColor ?? background.primary}>
          {actionTitle}
        </Display>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { width: WIDTH },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
