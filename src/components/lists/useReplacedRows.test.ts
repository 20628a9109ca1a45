import { renderHook } from '@testing-library/react-native';

import { useReplacedRows } from './useReplacedRows';

test('a finger chooses nobody who has only just come into its way', () => {
  const { result, rerender } = renderHook(({ keys }: { keys: number[] }) => useReplacedRows(keys), {
    initialProps: { keys: [1, 2, 3] },
  });
  expect([0, 1, 2].map(result.current)).toEqual([false, false, false]);
  rerender({ keys: [] });
  rerender({ keys: [1, 3] });
  // The next page.
  rerender({ keys: [1, 3, 4] });
  expect([0, 1, 2].map(result.current)).toEqual([false, true, false]);
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 500);
  expect([0, 1].map(result.current)).toEqual([false, false]);
  jest.restoreAllMocks();
});
