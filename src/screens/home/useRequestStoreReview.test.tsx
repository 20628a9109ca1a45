import { act, renderHook } from '@testing-library/react-native';

import { setStorageData } from '@/api/storage';
import { UserEngagementProvider } from '@/data/members/UserEngagementContext';
import { requestStoreReview } from '@/device/storeReview/storeReview';

import { useRequestStoreReview } from './useRequestStoreReview';

jest.mock('@/device/storeReview/storeReview', () => ({
  canRequestStoreReview: async () => true,
  requestStoreReview: jest.fn(() => Promise.reject(new Error('No store'))),
}));

const HOUR_MS = 3_600_000;

afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

test.each([
  { score: 19, hoursAgo: 25, asked: 0 },
  { score: 20, hoursAgo: 23, asked: 0 },
  { score: 20, hoursAgo: 25, asked: 1 },
])('$score points and $hoursAgo hours after the last time', async ({ score, hoursAgo, asked }) => {
  jest.useFakeTimers();
  await setStorageData('user-engagement', score);
  await setStorageData('last-time-requested-review', Date.now() - hoursAgo * HOUR_MS);
  const { unmount } = renderHook(useRequestStoreReview, { wrapper: UserEngagementProvider });
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(requestStoreReview).toHaveBeenCalledTimes(asked);

  // Once a day, however the store took it.
  await act(() => jest.advanceTimersByTimeAsync(HOUR_MS / 2));
  expect(requestStoreReview).toHaveBeenCalledTimes(asked);
  unmount();
});
