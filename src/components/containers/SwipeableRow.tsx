import Swipeable, {
  SwipeDirection,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';

import { ignoreClickOfDrag } from '@/device/drag/drag';

import { SwipeableAction } from './SwipeableAction';

type SwipeableRowProps = SwipeableProps & {
  /** Of the item shown: lists reuse their rows, and another item's row must not stand open. */
  itemId: string | number;
  rightActionTitle: string;
  onRightActionPress?: () => void;
  rightActionBackgroundColor?: string;
  rightActionTextColor?: string;
  /** Called when the row has come to rest with its right end uncovered. */
  onSwipeOpenRight?: () => void;
};

/** A row that uncovers one action when it is swiped to the left. */
export function SwipeableRow({
  itemId,
  rightActionTitle,
  onRightActionPress,
  rightActionBackgroundColor,
  rightActionTextColor,
  onSwipeOpenRight,
  ...swipeableProps
}: SwipeableRowProps) {
  return (
    <Swipeable
      key={itemId}
      overshootRight={false}
      onSwipeableOpenStartDrag={ignoreClickOfDrag}
      onSwipeableCloseStartDrag={ignoreClickOfDrag}
      // The direction is the finger's: a swipe to the left opens the right side.
      onSwipeableOpen={(direction) => {
        if (direction === SwipeDirection.LEFT) onSwipeOpenRight?.();
      }}
      renderRightActions={(progress, _, row) => (
        <SwipeableAction
          actionTitle={rightActionTitle}
          actionBackgroundColor={rightActionBackgroundColor}
          actionTextColor={rightActionTextColor}
          onPress={onRightActionPress}
          // A keyboard can't swipe.
          onFocus={row.openRight}
          onBlur={row.close}
          progress={progress}
        />
      )}
      {...swipeableProps}
    />
  );
}
