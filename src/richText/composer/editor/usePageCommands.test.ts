/*
 * Checks that a pending settle() ends as soon as the hook is unmounted.
 */
import { renderHook } from '@testing-library/react-native';

import { usePageCommands } from './usePageCommands';

test('nobody waits for the last letters of a page that is gone', async () => {
  // The clock is not moved on, so the time-out cannot be what resolves the promise.
  jest.useFakeTimers();
  const { result, unmount } = renderHook(usePageCommands);
  result.current.pageStarted();
  const settled = result.current.settle();
  unmount();
  await expect(settled).resolves.toBeUndefined();
});
