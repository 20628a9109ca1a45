import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Whether the sheet around it has come up to its place. Until then the backdrop or another row lies where
 * the finger presses.
 */
export function useHasRisen() {
  const { animatedIndex } = useBottomSheet();
  const [hasRisen, setHasRisen] = useState(false);
  useAnimatedReaction(
    () => animatedIndex.get() >= 0,
    (isUp) => {
      if (isUp) scheduleOnRN(setHasRisen, true);
    },
  );
  return hasRisen;
}
