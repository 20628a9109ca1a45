import { act, renderHook, waitFor } from '@testing-library/react-native';
import { addNetworkStateListener } from 'expo-network';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { useQuery } from './useQuery';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: false }),
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
}));

/** What a phone reports. */
const moveApp = (state: 'active' | 'background') =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
const connect = (isConnected: boolean) =>
  jest
    .mocked(addNetworkStateListener)
    .mock.calls.forEach(([listener]) => listener({ isConnected }));

afterEach(() => queryClient.clear());

test('what is shown is fetched again when the app comes to the front and when a network is found', async () => {
  const fetcher = jest.fn(async () => 'answer');
  const { result } = renderHook(() => useQuery('shown', fetcher, { staleTime: 0 }), { wrapper });
  await waitFor(() => expect(result.current.data).toBe('answer'));

  const counts = [];
  for (const happen of [
    () => connect(true),
    () => moveApp('background'),
    () => moveApp('active'),
    () => connect(false),
    () => connect(true),
  ]) {
    await act(async () => happen());
    counts.push(fetcher.mock.calls.length);
  }
  expect(counts).toEqual([2, 2, 3, 3, 4]);
});
