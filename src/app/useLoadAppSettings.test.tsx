/*
 * Runs the start-up hook with requests, fonts and the signed-in screens mocked. The helper load
 * mounts a new hook, moves the fake clock and boils the state down to one value: true, false or
 * 'still loading'. Storage isn't emptied between the loads of one test, so a mark or token set
 * before one load still counts in the next.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { clearStorage, setStorageData, setStorageToken } from '@/api/storage';
import * as brandedApp from '@/config/brandedApp';
import { loadFontsToDraw } from '@/device/fonts/fonts';

import { useLoadAppSettings } from './useLoadAppSettings';

jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn() }));
// With __esModule set, the namespace import above is this very object, so replaceProperty can
// later change the flag that the hook reads.
jest.mock('@/config/brandedApp', () => ({ __esModule: true, isBrandedApp: true }));
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/fonts/fonts', () => ({ loadFontsToDraw: jest.fn(async () => {}) }));
jest.mock('@/navigation/loadSignedInApp', () => ({ loadSignedInApp: async () => ({}) }));

const request = jest.mocked(fetchRequest);
const pages = { 1: { content: { props: { children: { value: [{ props: {} }] } } } } };

/** What the app knows after the given time. */
async function load(milliseconds = 0) {
  queryClient.clear();
  const { result } = renderHook(useLoadAppSettings);
  // Even at 0 ms the async advance lets promise callbacks run, which is enough when the mocks
  // answer at once.
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const { isLoadingComplete, shouldShowOnboarding } = result.current;
  return isLoadingComplete ? shouldShowOnboarding : 'still loading';
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  // The reset also drops call counts and one-time answers left by an earlier test.
  request.mockReset().mockResolvedValue({ id: 7, enabled: true, pages });
  await clearStorage();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('a branded build begins with its onboarding until the device has seen it', async () => {
  expect(await load()).toBe(true);
  expect(request).toHaveBeenCalledWith(
    expect.stringMatching(/\/v3\/onboarding_settings$/),
    {},
    true,
  );
  await setStorageData('onboarding_7', 'true');
  expect(await load()).toBe(false);
});

test('the app starts without onboarding when anything on the way fails', async () => {
  request.mockRejectedValueOnce(new Error('offline'));
  expect(await load()).toBe(false);
  // One call only: the query is made with retry off, so a failure is final for this start.
  expect(request).toHaveBeenCalledTimes(1);
  request.mockResolvedValueOnce({});
  expect(await load()).toBe(false);
  request.mockResolvedValueOnce({ id: 7, enabled: true, pages: { 1: {} } });
  expect(await load()).toBe(false);
  // The settings alone would give true here. The rejected fonts skip setShouldShowOnboarding, so
  // its initial false stays.
  jest.mocked(loadFontsToDraw).mockRejectedValueOnce(new Error('no such face'));
  expect(await load()).toBe(false);
});

test('a platform that never answers holds nobody up for long', async () => {
  request.mockReturnValue(new Promise(() => {}));
  expect(await load(1000)).toBe('still loading');
  // The wait for onboarding ends at 2000 ms, and with no data in the cache the answer is false.
  expect(await load(2000)).toBe(false);
});

test('members wait for no onboarding, and the platform’s own app has none', async () => {
  await setStorageToken('secret');
  expect(await load()).toBe(false);
  await clearStorage();
  jest.replaceProperty(brandedApp, 'isBrandedApp', false);
  expect(await load()).toBe(false);
  // A member's start may send other requests, so only onboarding addresses are counted, over both
  // loads.
  expect(request.mock.calls.filter(([url]) => url.includes('onboarding'))).toEqual([]);
});

test('a member’s session is there before the first screen, unless it is late', async () => {
  await setStorageToken('secret');
  request.mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve({ id: 7, records: [] }), 500)),
  );
  expect(await load(400)).toBe('still loading');
  // The answer comes at 500 ms, well within the member's limit of 1000 ms, so the limit plays no
  // part yet.
  expect(await load(500)).toBe(false);
  request.mockReturnValue(new Promise(() => {}));
  expect(await load(900)).toBe('still loading');
  expect(await load(1000)).toBe(false);
});
