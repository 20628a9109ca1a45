import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import apiClient from './apiClient';
import { type PagedResponse, flattenPages } from './paging';
import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { useInfiniteQuery } from './useInfiniteQuery';
import { useQuery, type QueryOptions } from './useQuery';

jest.mock('@/config/crashReporting/crashReporting', () => ({
  captureException: jest.fn(),
  withScope: jest.fn(),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

function renderQuery<T>(
  key: readonly unknown[],
  fetcher: () => Promise<T>,
  options: QueryOptions<T> = {},
) {
  return renderHook(() => ({ ...useQuery(key, fetcher, { retry: false, ...options }) }), {
    wrapper,
  });
}

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => queryClient.clear());

test('every mounted user hears of every answer, failure and patch, whoever caused it', async () => {
  const answers = [() => Promise.resolve('a'), () => Promise.reject(new Error('down'))];
  const fetcher = jest.fn(() => answers.shift()!());
  const calls: string[] = [];
  const listener = (name: string) => ({
    onSuccess: (data: string) => void calls.push(`${name} ${data}`),
    onError: (error: Error) => void calls.push(`${name} ${error.message}`),
  });
  const first = renderQuery(['q', 1], fetcher, listener('first'));
  renderQuery(['q', 1], fetcher, { ...listener('disabled'), enabled: false });
  await waitFor(() => expect(first.result.current.data).toBe('a'));
  await act(() => apiClient.refetchQueries('q'));
  act(() => void apiClient.setQueryData(['q', 1], 'patched'));
  first.unmount();
  act(() => void apiClient.setQueryData(['q', 1], 'later'));

  expect(fetcher).toHaveBeenCalledTimes(2);
  expect(calls).toEqual([
    'first a',
    'disabled a',
    'first down',
    'disabled down',
    'first patched',
    'disabled patched',
    'disabled later',
  ]);
});

test('a disabled query is not loading; its refetch works and never rejects', async () => {
  const fetcher = jest.fn().mockResolvedValueOnce('answer').mockRejectedValueOnce(new Error('x'));
  const { result } = renderQuery(['off'], fetcher, { enabled: false });
  expect(result.current).toMatchObject({ isLoading: false, data: undefined });
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data).toBe('answer'));
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current).toMatchObject({ data: 'answer', isLoading: false });
});

test('filters match by leading elements, by value and type, nothing counting as null', async () => {
  const keys = [
    ['posts', 5, '7'],
    ['posts', 5, 7],
    ['posts', 51, 7],
    ['posts', null, ['a', 'b']],
    ['postscript', 5],
  ];
  const matches = (filter: string | unknown[]) => {
    for (const key of keys) apiClient.setQueryData(key, 'old');
    apiClient.setQueriesData(filter, 'new');
    return keys.filter((key) => apiClient.getQueryData(key) === 'new');
  };
  expect(matches('posts')).toEqual(keys.slice(0, 4));
  expect(matches(['posts', 5])).toEqual(keys.slice(0, 2));
  expect(matches(['posts', 5, 7])).toEqual([keys[1]]);
  expect(matches(['posts', undefined])).toEqual([keys[3]]);
  expect(matches(['posts', null, ['a']])).toEqual([]);
});

test('refetching by key reaches entries on screen and off, and spares those never fetched', async () => {
  const fetchers = [jest.fn(async () => 1), jest.fn(async () => 2), jest.fn(async () => 3)];
  const [shown, left, disabled] = fetchers as [jest.Mock, jest.Mock, jest.Mock];
  const onScreen = renderQuery(['r', 1], shown);
  const offScreen = renderQuery(['r', 2], left);
  renderQuery(['r', 3], disabled, { enabled: false });
  apiClient.setQueryData(['r', 4], 'set by key only');
  await waitFor(() => expect(offScreen.result.current.data).toBe(2));
  offScreen.unmount();
  await act(() => apiClient.refetchQueries(['r']));
  expect(fetchers.map((fetcher) => fetcher.mock.calls.length)).toEqual([2, 2, 0]);
  expect(queryClient.getQueryState(['r', 4])?.status).toBe('success');
  onScreen.unmount();
});

test('an entry without cache time goes with its last user', async () => {
  const first = renderQuery(['brief'], async () => 'x', { gcTime: 0 });
  const second = renderQuery(['brief'], async () => 'x', { gcTime: 0 });
  await waitFor(() => expect(second.result.current.data).toBe('x'));
  first.unmount();
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(apiClient.getQueryData('brief')).toBe('x');
  second.unmount();
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(apiClient.getQueryData('brief')).toBeUndefined();
});

test('a list is read page by page until an answer says that it ends', async () => {
  const pages: Record<number, Partial<PagedResponse<string>>> = {
    1: { records: ['a', 'b'], page: 1, has_next_page: true },
    2: { records: ['c'], page: 2, has_next_page: true },
    3: {}, // no page at all
  };
  const fetcher = jest.fn(async ({ pageParam = 1 }: { pageParam?: number }) => pages[pageParam]!);
  const { result } = renderHook(() => useInfiniteQuery(['list'], fetcher), { wrapper });
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(async () => {
    // The end of a list is reported more than once.
    await Promise.all([result.current.fetchNextPage(), result.current.fetchNextPage()]);
  });
  expect(fetcher).toHaveBeenCalledTimes(2);
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  expect(flattenPages(result.current.data)).toEqual(['a', 'b', 'c']);
  expect(result.current.data?.pageParams).toEqual([undefined, 2, 3]);
});

test('a list pages both ways around its anchor', async () => {
  const page = (id: number) => ({ records: [id], first_id: id, last_id: id });
  const { result } = renderHook(
    () =>
      useInfiniteQuery(
        ['around'],
        async ({ pageParam = 5 }: { pageParam?: number }) => page(pageParam),
        {
          getNextPageParam: (last) => (last.last_id < 6 ? last.last_id + 1 : undefined),
          getPreviousPageParam: (first) => (first.first_id > 4 ? first.first_id - 1 : undefined),
        },
      ),
    { wrapper },
  );
  await waitFor(() => expect(result.current.hasPreviousPage).toBe(true));
  await act(() => result.current.fetchPreviousPage());
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(flattenPages(result.current.data)).toEqual([4, 5, 6]));
  expect(result.current).toMatchObject({ hasNextPage: false, hasPreviousPage: false });
});
