/*
 * Feeds one made-up keyboard frame to the handler that the hook registers, then reads the height
 * it arrives at.
 */
import { renderHook } from '@testing-library/react-native';
import { type KeyboardHandler, useKeyboardHandler } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardAnimation } from './useKeyboardAnimation';

jest.mock('react-native-keyboard-controller', () => ({ useKeyboardHandler: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: jest.fn() }));

// The inset of 34 and the usual 50 leave 84 free: 300 - 84 = 216, while 80 - 84 is held at 0. A
// given 0 is not replaced.
test.each([
  [undefined, 300, 216],
  [undefined, 80, 0],
  [0, 300, 300],
])('with %s free below, a keyboard %i high covers %i', (bottomSpace, keyboardHeight, covered) => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 0, bottom: 34, left: 0, right: 0 });
  const { result } = renderHook(() => useKeyboardAnimation(bottomSpace));
  // The mock only records the handler, so the test has to call it.
  const [handler] = jest.mocked(useKeyboardHandler).mock.lastCall as [KeyboardHandler];
  handler.onMove?.({ height: keyboardHeight, progress: 1, duration: 250, target: 1 });
  expect(result.current.height.get()).toBe(covered);
});
