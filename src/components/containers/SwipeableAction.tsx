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
  onFocus?: () => void;
  onBlur?: () => void;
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
  onFocus,
  onBlur,
  progress,
}: SwipeableActionProps) {
  const { background, grays } = useTheme();
  const slideIn = useAnimatedStyle(() => {
    // Behind a closed row nobody sees it. Beside the row the tab key would move the page to it.
    const shown = progress.get() || 1;
    return {
      transform: [{ translateX: interpolate(shown, [0, 1], [WIDTH, 0], Extrapolation.CLAMP) }],
    };
  });
  return (
    <Animated.View style={[styles.panel, slideIn]}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => onPress?.()}
        onFocus={onFocus}
        onBlur={onBlur}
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
