/*
 * Runs the hook against a mocked navigation and a mocked onboarding query, but with the real
 * stored mark, to see when the screen may draw and who hides the splash screen. Fake timers stand
 * in for the carousel's entry.
 */
import { act, renderHook } from '@testing-library/react-native';

import { clearStorage } from '@/api/storage';

import { markOnboardingSeen } from './onboardingMark';
import { useAuthenticationReady } from './useAuthenticationReady';

/**
 * One block with empty props is enough to count as a page to show.
 */
const pages = { 1: { content: { props: { children: { value: [{ props: {} }] } } } } };
const onboarding = { id: 3, enabled: true, pages };
const mockNavigate = jest.fn();
let mockQuery: object;
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/data/session/queries', () => ({ useGetOnboarding: () => mockQuery }));

beforeEach(async () => {
  jest.useFakeTimers();
  mockNavigate.mockReset();
  mockQuery = { onboarding };
  // The mark of a seen onboarding outlives a test, and would keep the next one from opening the
  // carousel.
  await clearStorage();
});
afterEach(() => jest.useRealTimers());

async function open(shouldShowOnboarding: boolean) {
  const hideSplashScreen = jest.fn();
  const { result } = renderHook(() =>
    useAuthenticationReady({ hideSplashScreen, shouldShowOnboarding }),
  );
  // The empty act lets the asynchronous look at the mark finish and its state change apply before
  // the test checks anything.
  await act(async () => {});
  return { result, hideSplashScreen };
}

test('the carousel covers the e-mail screen before it is drawn, and hides the splash screen', async () => {
  const { result, hideSplashScreen } = await open(true);
  expect(mockNavigate).toHaveBeenCalledTimes(1);
  // At 999 ms nothing may be drawn yet; the one millisecond more completes the 1000 that the hook
  // waits.
  act(() => jest.advanceTimersByTime(999));
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBe(true);
  expect(hideSplashScreen).not.toHaveBeenCalled();
});

test.each([
  ['was seen since the start of the app', true, () => markOnboardingSeen(onboarding)],
  ['was seen before it', false, async () => {}],
  ['could not be loaded', true, async () => (mockQuery = {})],
])('nobody waits for an onboarding that %s', async (_case, shouldShowOnboarding, prepare) => {
  // This has to come before the hook mounts, since the hook decides once, on mounting.
  await prepare();
  const { result, hideSplashScreen } = await open(shouldShowOnboarding);
  expect(result.current).toBe(true);
  expect(hideSplashScreen).toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
});
