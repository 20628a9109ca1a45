/*
 * Checks when a link opens at once and when it waits for an answer, with the opener and the alert
 * mocked.
 */
import { renderHook } from '@testing-library/react-native';

import { showAlert } from '@/device/alert/alert';

import { useHtmlLinks } from './useHtmlLinks';

const mockOpenUrl = jest.fn();
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));
jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));

const url = 'https://growers.kovalo.example/live/1';

test('a page opens at once for who taps its link, and asks once when a script does', () => {
  const { result } = renderHook(useHtmlLinks);
  result.current(url, true);
  expect(mockOpenUrl).toHaveBeenCalledTimes(1);

  const { calls } = jest.mocked(showAlert).mock;
  // The question stays unanswered, so the second and third calls are dropped.
  for (let count = 0; count < 3; count += 1) result.current(url, false);
  expect(calls.map(([, message]) => message)).toEqual([url]);
  const [, , answers] = calls[0]!;
  // The first button cancels: nothing opens, but the next script may ask again.
  answers?.at(0)?.onPress?.();
  expect(mockOpenUrl).toHaveBeenCalledTimes(1);

  result.current(url, false);
  expect(calls).toHaveLength(2);
  // Still the buttons of the first question; the last one opens its address.
  answers?.at(-1)?.onPress?.();
  expect(mockOpenUrl).toHaveBeenCalledTimes(2);
});
