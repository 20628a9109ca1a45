import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { handleApiError } from '@/api/handleApiError';
import { RefusedError } from '@/api/RefusedError';

import apiClient from './apiClient';
import { flattenPages } from './paging';
import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { useInfiniteQuery } from './useInfiniteQuery';
import { useQuery } from './useQuery';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/api/handleApiError', () => ({ handleApiError: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => queryClient.clear());

test('a failure is said once, however many components use the query', async () => {
  const refuse = () => Promise.reject(new RefusedError('No'));
  const options = { failure: 'errors.unableToFetchSpaces' } as const;
  const { result } = renderHook(() => [1, 2, 3].map(() => useQuery(['spaces'], refuse, options)), {
    wrapper,
  });
  await waitFor(() => expect(result.current.every(({ isError }) => isError)).toBe(true));
  expect(jest.mocked(handleApiError).mock.calls).toEqual([
    [{ errorMessage: expect.stringContaining('Unable to fetch spaces') }],
  ]);
});

test('who asks for the same thing within two seconds shares one answer', async () => {
  const fetcher = jest.fn(async () => 'answer');
  const ask = async () => {
    const { result, unmount } = renderHook(() => useQuery(['shared'], fetcher), { wrapper });
    await waitFor(() =>
      expect(result.current).toMatchObject({ data: 'answer', isFetching: false }),
    );
    unmount();
  };
  await ask();
  await ask();
  expect(fetcher).toHaveBeenCalledTimes(1);
  queryClient.setQueryData(['shared'], 'answer', { updatedAt: Date.now() - 2001 });
  await ask();
  await waitFor(() => expect(fetcher).toHaveBeenCalledTimes(2));
});

/** A list of four pages, each of which takes a while; its entries tell when they were read. */
async function openList() {
  const server = { version: 0, requests: [] as number[], slowness: 10 };
  const { result, unmount } = renderHook(
    () =>
      useInfiniteQuery(['list'], async ({ pageParam: page = 1, signal }) => {
        server.requests.push(page);
        const records = [`${page}.${server.version}`];
        await wait(server.slowness);
        if (signal.aborted) throw new Error('Aborted');
        return { records, page, has_next_page: page < 4 };
      }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  const seen = () => flattenPages(result.current.data);
  const loadPages = async (count: number) => {
    for (let page = 2; page <= count; page++) {
      await act(() => result.current.fetchNextPage());
      await waitFor(() => expect(seen()).toHaveLength(page));
    }
  };
  return { server, result, seen, loadPages, unmount };
}

test('a list follows live events that come faster than its pages', async () => {
  const { server, result, seen, loadPages } = await openList();
  await loadPages(4);

  server.requests = [];
  const start = Date.now();
  const versions = new Set<string>();
  for (let event = 1; event <= 40; event++) {
    server.version = event;
    void apiClient.refetchQueries('list');
    await act(() => wait(5));
    versions.add(seen()[0]!);
  }
  expect(versions.size).toBeGreaterThan(2);
  // After the last event one more run brings what it told of, and then there is silence.
  await waitFor(() => expect(seen()).toEqual(['1.40', '2.40', '3.40', '4.40']));
  await waitFor(() => expect(result.current.isFetching).toBe(false));
  // One run after another: on a slow machine the events leave room for more of them.
  const mostRuns = Math.ceil((Date.now() - start) / (4 * server.slowness)) + 1;
  expect(server.requests.length).toBeLessThanOrEqual(4 * mostRuns);
  expect(server.requests.length % 4).toBe(0);
});

test('an event during the first request is followed by another one', async () => {
  let version = 1;
  const fetcher = async () => {
    const answer = version;
    await wait(10);
    return answer;
  };
  const { result } = renderHook(() => useQuery(['first'], fetcher), { wrapper });
  version = 2;
  await act(() => Promise.all([1, 2].map(() => apiClient.refetchQueries('first'))));
  await waitFor(() => expect(result.current.data).toBe(2));
});

test('the next page does not wait for a refetch, which still comes', async () => {
  const { server, result, seen } = await openList();
  server.version = 1;
  server.slowness = 60;
  void act(() => void result.current.refetch());
  await act(() => wait(5));
  server.slowness = 5;
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(seen()).toEqual(['1.1', '2.1']));
  expect(server.requests).toEqual([1, 1, 2, 1, 2]);
});

test('pages at both ends of a list come, also when they are asked for at once', async () => {
  const { result } = renderHook(
    () =>
      useInfiniteQuery<{ records: number[] }, number>(
        ['list'],
        async ({ pageParam = 5 }) => {
          await wait(10);
          return { records: [pageParam] };
        },
        {
          getNextPageParam: ({ records: [last] }) => last! + 1,
          getPreviousPageParam: ({ records: [first] }) => first! - 1,
        },
      ),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  const { fetchPreviousPage, fetchNextPage } = result.current;
  await act(() => Promise.all([fetchPreviousPage(), fetchNextPage()]));
  expect(flattenPages(result.current.data)).toEqual([4, 5, 6]);
});

test('at the end of a list the next page changes nothing', async () => {
  const { server, result, seen, loadPages } = await openList();
  await loadPages(4);
  await act(async () => {
    const end = result.current.fetchNextPage();
    apiClient.setQueryData(['list'], { pages: [{ records: ['just opened'] }], pageParams: [1] });
    await end;
  });
  await waitFor(() => expect(seen()).toEqual(['just opened']));
  expect(server.requests).toEqual([1, 2, 3, 4]);
});

test('a refetch that waits while the member signs out is dropped', async () => {
  const { server, unmount } = await openList();
  unmount();
  const asked = [1, 2].map(() => apiClient.refetchQueries('list'));
  apiClient.clearCache();
  await Promise.all(asked);
  expect(server.requests).toEqual([1, 1]);
});
