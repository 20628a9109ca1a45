import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useKeyboardAnimation } from '@/components/containers/useKeyboardAnimation';

import { SearchEmptyDescriptionWrapper } from './emptyFrames';
import { SearchPrompt } from './SearchPrompt';

/** Moves up with the keyboard by a part of its height. */
export function RisingPrompt() {
  const { height } = useWindowDimensions();
  const keyboard = useKeyboardAnimation(0);
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: -keyboard.height.get() / 4 }],
  }));
  return (
    <Animated.View style={rise}>
      <SearchEmptyDescriptionWrapper testID="search-description" style={{ marginTop: height / 4 }}>
        <SearchPrompt />
      </SearchEmptyDescriptionWrapper>
    </Animated.View>
  );
}
