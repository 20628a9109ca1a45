import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Whoever reads further down keeps their row in place, whatever comes in above it. At the top the
 * list shows what is new there. It reads `disabled` anew whenever its rows have changed.
 */
export function holdRows() {
  let offset = 0;
  return {
    position: {
      get disabled() {
        return offset <= 0;
      },
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset = nativeEvent.contentOffset.y;
    },
  };
}
