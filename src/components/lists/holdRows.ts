import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Scroll anchoring: whoever has scrolled down keeps their row in place when others come in above
 * it. At the top the list shows what is new there. It reads `disabled` anew whenever its rows have
 * changed.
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
