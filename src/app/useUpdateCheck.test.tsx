import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { checkForUpdate } from '@/device/updates/updates';

import { useUpdateCheck } from './useUpdateCheck';

// It must return a promise, because the hook calls catch on the result.
jest.mock('@/device/updates/updates', () => ({ checkForUpdate: jest.fn(async () => false) }));

const MINUTE = 60_000;
const START = Date.parse('2026-03-01T10:30:00Z');

let appState: AppStateStatus;
/**
 * Filled when the hook subscribes, so it can be called only after renderHook.
 */
let changeAppState: (state: AppStateStatus) => void;

beforeEach(async () => {
  jest.useFakeTimers({ now: START });
  jest.mocked(checkForUpdate).mockClear();
  await AsyncStorage.clear();
  appState = 'active';
  // Without configurable, defining the property again before the second test would throw.
  Object.defineProperty(AppState, 'currentState', { configurable: true, get: () => appState });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeAppState = listener;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
});
afterEach(() => jest.useRealTimers());

/** Minute by minute, so that what a minute changed is drawn before the next one. */
async function pass(minutes: number) {
  for (let minute = 0; minute < minutes; minute++) {
    await act(() => jest.advanceTimersByTimeAsync(MINUTE));
  }
}

// For the check at 10:00, the tick at 10:45 finds 45 minutes and the one at 11:00 exactly 60,
// which isn't more than 60. The tick at 11:15 is the first to check, 45 minutes after the start.
test.each([
  ['a first start', undefined, 15],
  ['a check half an hour ago', '2026-03-01T10:00:00.000Z', 45],
  ['a check that lies ahead, since the clock was set back', '2027-01-01T00:00:00.000Z', 15],
])('after %s the next check is due', async (_name, stored, dueAfterMinutes) => {
  // Stored before mounting, since the hook reads the storage once, on mount.
  if (stored) await AsyncStorage.setItem('@lastUpdateCheckDate', stored);
  renderHook(() => useUpdateCheck());

  await pass(dueAfterMinutes - 1);
  expect(checkForUpdate).not.toHaveBeenCalled();
  await pass(1);
  expect(checkForUpdate).toHaveBeenCalledTimes(1);
});

test('no check while the app is in the background, and its time is kept for the next run', async () => {
  const { rerender } = renderHook(({ latest }: { latest?: Date }) => useUpdateCheck(latest), {
    initialProps: {},
  });
  act(() => changeAppState('background'));
  await pass(15);
  expect(checkForUpdate).not.toHaveBeenCalled();

  act(() => changeAppState('active'));
  await pass(15);
  expect(checkForUpdate).toHaveBeenCalledTimes(1);

  const latest = new Date();
  rerender({ latest });
  // The fourth tick from here finds a pause of exactly 60 minutes, so the count stays at one until
  // the tick at 75.
  await pass(60);
  expect(checkForUpdate).toHaveBeenCalledTimes(1);
  expect(await AsyncStorage.getItem('@lastUpdateCheckDate')).toBe(latest.toISOString());
  await pass(15);
  expect(checkForUpdate).toHaveBeenCalledTimes(2);
});
