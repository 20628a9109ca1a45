import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { addNetworkStateListener } from 'expo-network';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { RefusedError } from '../RefusedError';
import { UnansweredError } from '../UnansweredError';
import apiClient from './apiClient';
import { eachMinuteInSight } from './inSight';
import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { useQuery, type QueryOptions } from './useQuery';
import { LoadsAheadContext } from './useScreen';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: false }),
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
}));

const moveApp = (state: 'active' | 'background') =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
const connect = (isConnected: boolean) =>
  jest
    .mocked(addNetworkStateListener)
    .mock.calls.forEach(([listener]) => listener({ isConnected }));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** What reads the entries, each of them another one. */
const requests = { above: 0, inFront: 0, covered: 0, ahead: 0 };
type Reader = keyof typeof requests;

let frontScreen: Reader;
const comeToFront = new Map<Reader, () => void>();

function read(reader: Reader, options?: QueryOptions<number>) {
  const screen = {
    isFocused: () => frontScreen === reader,
    addListener: (_event: 'focus', listener: () => void) => {
      comeToFront.set(reader, listener);
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProviderWrapper client={queryClient}>
      <LoadsAheadContext value={reader === 'ahead'}>
        <NavigationContext value={reader === 'above' ? undefined : (screen as never)}>
          {children}
        </NavigationContext>
      </LoadsAheadContext>
    </QueryClientProviderWrapper>
  );
  return renderHook(() => useQuery(['entry', reader], async () => ++requests[reader], options), {
    wrapper,
  });
}

beforeEach(async () => {
  jest.useFakeTimers();
  frontScreen = 'inFront';
  for (const reader of Object.keys(requests) as Reader[]) {
    requests[reader] = 0;
    read(reader);
  }
  await wait(5000);
  expect(requests).toEqual({ above: 1, inFront: 1, covered: 1, ahead: 1 });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('who comes back after a moment asks for nothing, later for what is in sight', async () => {
  moveApp('background');
  await wait(5000);
  moveApp('active');
  await wait(1000);
  expect(requests).toEqual({ above: 1, inFront: 1, covered: 1, ahead: 1 });

  moveApp('background');
  await wait(600_000);
  moveApp('active');
  await wait(1000);
  expect(requests).toEqual({ above: 2, inFront: 2, covered: 1, ahead: 1 });
});

test('a network that was found asks for what is in sight', async () => {
  connect(false);
  connect(true);
  await wait(1000);
  expect(requests).toEqual({ above: 2, inFront: 2, covered: 1, ahead: 1 });
});

test('a screen that comes back into sight is brought up to date', async () => {
  frontScreen = 'covered';
  comeToFront.get('covered')!();
  await wait(1000);
  expect(requests).toEqual({ above: 1, inFront: 1, covered: 2, ahead: 1 });
  // Coming to the front alone refetches nothing that is fresh.
  comeToFront.get('covered')!();
  await wait(0);
  expect(requests.covered).toBe(2);
});

test('a burst of events asks once a second, and once after the last of them', async () => {
  for (let event = 0; event < 90; event++) {
    apiClient.followEvent('entry');
    await wait(30);
  }
  expect(requests).toEqual({ above: 4, inFront: 4, covered: 1, ahead: 1 });
  await wait(10_000);
  expect(requests).toEqual({ above: 5, inFront: 5, covered: 1, ahead: 1 });

  // An event that comes while the answer to another one is on its way is not forgotten.
  apiClient.followEvent('entry');
  apiClient.followEvent('entry');
  frontScreen = 'covered';
  await wait(10_000);
  expect(requests.inFront).toBe(6);
  expect(queryClient.getQueryState(['entry', 'inFront'])?.isInvalidated).toBe(true);
});

test('an event does not prolong the wait for a first answer that never comes', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const refuse = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    throw new RefusedError('No');
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
  );
  renderHook(() => useQuery(['slow'], refuse), { wrapper });
  apiClient.followEvent('slow');
  await wait(20_000);
  expect(refuse).toHaveBeenCalledTimes(1);
});

test.each([
  ['followEvent', new UnansweredError('No')],
  ['invalidateQueries', new UnansweredError('No')],
  ['refetchQueries', new Error('Bad gateway')],
] as const)('%s asks until an answer has come: %s', async (method, failure) => {
  jest.spyOn(console, 'error').mockImplementation();
  let isWeak = false;
  let answers = 0;
  const ask = jest.fn(async () => {
    if (isWeak) throw failure;
    return ++answers;
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
  );
  const { result } = renderHook(() => useQuery(['weak'], ask), { wrapper });
  await wait(2000);
  isWeak = true;
  void apiClient[method]('weak');
  await wait(40_000);
  expect(result.current.data).toBe(1);
  isWeak = false;
  await wait(40_000);
  expect(result.current.data).toBe(2);
  ask.mockClear();
  await wait(60_000);
  expect(ask).not.toHaveBeenCalled();
});

test('a list that may well be up to date is not asked for again and again without a network', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const ask = jest.fn(async () => 1);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
  );
  renderHook(() => useQuery(['offline'], ask), { wrapper });
  await wait(5000);
  ask.mockClear().mockRejectedValue(new UnansweredError('No'));
  apiClient.refreshInSight('offline');
  await wait(20_000);
  const tries = ask.mock.calls.length;
  expect(tries).toBeGreaterThan(0);
  await wait(60_000);
  expect(ask).toHaveBeenCalledTimes(tries);
  // What an event tells of is another matter.
  apiClient.followEvent('offline');
  await wait(60_000);
  expect(ask.mock.calls.length).toBeGreaterThan(2 * tries);
});

test('what no event tells of is asked for each minute, while it is in sight', async () => {
  read('covered', { refetchInterval: eachMinuteInSight });
  await wait(0);
  requests.covered = 0;
  await wait(180_000);
  expect(requests.covered).toBe(0);

  frontScreen = 'covered';
  comeToFront.get('covered')!();
  await wait(180_000);
  expect(requests.covered).toBe(4);
});
