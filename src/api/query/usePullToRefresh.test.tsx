import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';

import { RefusedError } from '../RefusedError';
import { UnavailableError } from '../UnavailableError';
import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { useInfiniteQuery } from './useInfiniteQuery';
import { usePullToRefresh } from './usePullToRefresh';

jest.mock('@/device/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/device/toast/showToast');

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => queryClient.clear());

test('a pull that fails is said each time and leaves all pages; one that succeeds begins anew', async () => {
  let failure: Error | undefined;
  const fetcher = async ({ pageParam: page = 1 }) => {
    if (failure) throw failure;
    return { records: [page], page, has_next_page: true };
  };
  const refetchTopics = jest.fn().mockResolvedValue({});
  const { result } = renderHook(
    () => {
      const list = useInfiniteQuery(['feed'], fetcher);
      const reload = () => Promise.all([list.refetch(), refetchTopics()]);
      return { list, pull: usePullToRefresh(reload, 'feed') };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.list.hasNextPage).toBe(true));
  await act(() => result.current.list.fetchNextPage());
  const countPages = () => result.current.list.data?.pages.length;
  const pull = async () => {
    act(() => result.current.pull.onRefresh());
    await waitFor(() => expect(result.current.pull.refreshing).toBe(false));
  };

  failure = new UnavailableError();
  await pull();
  await pull();
  expect(showAlert).toHaveBeenCalledTimes(2);
  failure = new RefusedError('Not now.');
  await pull();
  expect(showToast).toHaveBeenCalledWith('Not now.');
  expect(countPages()).toBe(2);

  failure = undefined;
  refetchTopics.mockResolvedValue({ error: new RefusedError('Topics are closed.') });
  await pull();
  expect(countPages()).toBe(1);
});
