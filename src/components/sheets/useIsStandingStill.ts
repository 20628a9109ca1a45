import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The sheet's index is 0 when it is open. The rest is tolerance for rounding. */
const ARRIVED = -0.02;

/** Whether the sheet around the component has come to rest, neither opening nor closing. */
export function useIsStandingStill() {
  const { animatedIndex } = useBottomSheet();
  const [isStandingStill, setIsStandingStill] = useState(false);
  useAnimatedReaction(
    () => animatedIndex.get() > ARRIVED,
    (isThere, wasThere) => {
      if (isThere !== wasThere) scheduleOnRN(setIsStandingStill, isThere);
    },
  );
  return isStandingStill;
}
