/*
 * Runs the hook's request handler on a community address: the web view is refused both times, but
 * only the tap opens the address without an alert.
 */
import { renderHook } from '@testing-library/react-native';

import { showAlert } from '@/device/alert/alert';

import { useCommunityLinks } from './useCommunityLinks';

const mockOpenUrl = jest.fn();
// Jest lifts this call above the imports, and allows the outer variable in it because its name
// begins with mock.
jest.mock('@/data/links/useOpenUrl', () => ({ useOpenUrl: () => ({ openUrl: mockOpenUrl }) }));
jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));

const url = 'https://growers.kovalo.example/live/1';
const follow = (navigationType: 'click' | 'other') =>
  renderHook(useCommunityLinks).result.current({ url, navigationType });

test('a page opens at once for who taps its link, and asks first when a script does', () => {
  expect(follow('click')).toBe(false);
  expect(mockOpenUrl).toHaveBeenCalledTimes(1);

  expect(follow('other')).toBe(false);
  // Still one: the count goes on from the tap above, as nothing clears it.
  expect(mockOpenUrl).toHaveBeenCalledTimes(1);
  const [, message, answers] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(message).toBe(url);
  // The last answer is the one that opens; cancel stands before it.
  answers?.at(-1)?.onPress?.();
  expect(mockOpenUrl).toHaveBeenCalledTimes(2);
});
