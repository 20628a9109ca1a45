import { useKeyboardHandler } from 'react-native-keyboard-controller';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What most screens keep free under their content: about a tab bar. */
const USUAL_BOTTOM_SPACE = 50;

/**
 * The height by which the keyboard covers a screen, frame by frame.
 * `bottomSpace` is what the screen leaves free at its bottom, and so needn't make room for.
 */
export function useKeyboardAnimation(bottomSpace?: number): { height: SharedValue<number> } {
  const insets = useSafeAreaInsets();
  const freeSpace = bottomSpace ?? insets.bottom + USUAL_BOTTOM_SPACE;
  const height = useSharedValue(0);

  const follow = (keyboard: { height: number }) => {
    'worklet';
    height.set(Math.max(keyboard.height - freeSpace, 0));
  };
  useKeyboardHandler({ onMove: follow, onEnd: follow }, [freeSpace]);

  return { height };
}
