import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { RefusedError } from '@/api/RefusedError';

import { createRandom } from '../../../local-platform/sample/random';
import { addRecord, removeRecord } from './addAndRemoveRecord';
import { dropLaterPages } from './dropLaterPages';
import { queryClient } from './queryClient';
import { QueryClientProviderWrapper } from './QueryClientProviderWrapper';
import { usePagedList } from './usePagedList';

jest.mock('@/api/fetchRequest');

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

/** The platform's list, three entries a page. */
let ids: number[] = [];
let failingPage: number | undefined;
let hangingPage: number | undefined;
let emptyPage: number | undefined;
const fetchPage = jest.mocked(fetchRequest).mockImplementation(async (url) => {
  const page = Number(url);
  if (page === failingPage) throw new RefusedError('No');
  if (page === hangingPage) return new Promise(() => {});
  if (page >= (emptyPage ?? Infinity)) return { records: [], page, has_next_page: page < 50 };
  const records = ids.slice(page * 3 - 3, page * 3).map((id) => ({ id, seen: ids }));
  return { records, page, has_next_page: page * 3 < ids.length };
});

afterEach(() => queryClient.clear());

async function openTwoPages() {
  ids = [9, 8, 7, 6, 5, 4, 3, 2, 1];
  const { result } = renderHook(() => usePagedList<{ id: number }>(['list'], String), { wrapper });
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(() => result.current.fetchNextPage());
  fetchPage.mockClear();
  return {
    result,
    getIds: () => result.current.records.map(({ id }) => id),
    refetch: () => act(() => result.current.refetch()),
  };
}

test.each([
  ['nothing new', [9, 8, 7, 6, 5, 4, 3, 2, 1], [9, 8, 7, 6, 5, 4], 2],
  ['a new entry', [10, 9, 8, 7, 6, 5, 4, 3, 2, 1], [10, 9, 8, 7, 6, 5, 4], 3],
  ['three new entries', [12, 11, 10, 9, 8, 7, 6, 5, 4, 3], [12, 11, 10, 9, 8, 7, 6, 5, 4], 3],
  ['four new entries', [13, 12, 11, 10, 9, 8, 7, 6, 5, 4], [13, 12, 11, 10, 9, 8, 7, 6, 5, 4], 4],
  ['two pages of new entries', [15, 14, 13, 12, 11, 10, 9, 8], [15, 14, 13, 12, 11, 10, 9, 8], 5],
  [
    'four pages of new entries',
    [24, 23, 22, 21, 20, 19, 18, 17, 16, 15, 14, 13, 12, 11, 10, 9, 8],
    [24, 23, 22, 21, 20, 19],
    5,
  ],
  ['a deleted entry', [9, 8, 6, 5, 4, 3, 2, 1], [9, 8, 6, 5, 4, 3], 2],
  ['a new entry and a deleted last one', [10, 9, 8, 7, 6, 5, 3, 2, 1], [10, 9, 8, 7, 6, 5], 3],
  ['an entry pushed off and deleted', [11, 10, 9, 8, 7, 6, 4, 3], [11, 10, 9, 8, 7, 6, 4], 3],
  ['a deleted last entry', [9, 8, 7, 6, 5, 3, 2, 1], [9, 8, 7, 6, 5, 3], 4],
  ['the last entry moved up', [4, 9, 8, 7, 6, 5, 3, 2, 1], [4, 9, 8, 7, 6, 5], 3],
  ['all but one gone', [9], [9], 1],
])('a refetched list after %s', async (_case, now, shown, requests) => {
  const { result, getIds, refetch } = await openTwoPages();
  ids = now;
  await refetch();
  // Each as the platform has it now.
  expect(result.current.records).toEqual(shown.map((id) => ({ id, seen: now })));
  expect(fetchPage).toHaveBeenCalledTimes(requests);

  while (result.current.hasNextPage) await act(() => result.current.fetchNextPage());
  expect(getIds()).toEqual(now);
});

test('a list that was changed by hand is as long as before', async () => {
  const { getIds, refetch } = await openTwoPages();
  await act(async () => {
    addRecord(['list'], { id: 10 });
    removeRecord(['list'], 4);
  });
  expect(getIds()).toEqual([10, 9, 8, 7, 6, 5]);
  ids = [10, 9, 8, 7, 6, 5, 3, 2, 1];
  await refetch();
  expect(getIds()).toEqual([10, 9, 8, 7, 6, 5]);
});

test('a list that begins anew has its first page', async () => {
  const { result, getIds, refetch } = await openTwoPages();
  await act(async () => void dropLaterPages(['list'], { isShown: true }));
  expect(result.current.hasNextPageFailed).toBe(false);
  ids = [10, ...ids];
  await refetch();
  expect(getIds()).toEqual([10, 9, 8]);
  expect(fetchPage).toHaveBeenCalledTimes(1);
});

test('a page without entries ends a refetch, also when it promises more', async () => {
  const { getIds, refetch } = await openTwoPages();
  ids = [10, ...ids];
  emptyPage = 3;
  await refetch();
  emptyPage = undefined;
  expect(getIds()).toEqual([10, 9, 8, 7, 6, 5]);
  expect(fetchPage).toHaveBeenCalledTimes(3);
});

test('a list that has new entries all day long begins anew at times', async () => {
  const { getIds, refetch } = await openTwoPages();
  const lengths = [];
  for (let id = 10; id < 120; id++) {
    ids = [id, ...ids];
    await refetch();
    lengths.push(getIds().length);
  }
  expect(Math.max(...lengths)).toBe(106);
  expect(lengths).toContain(6);
});

test('a list keeps its end when the next page brought nothing new', async () => {
  const { result, getIds, refetch } = await openTwoPages();
  ids = [13, 12, 11, 10, ...ids];
  await refetch();
  await act(() => result.current.fetchNextPage());
  await refetch();
  expect(getIds()).toEqual([13, 12, 11, 10, 9, 8, 7, 6, 5, 4]);
});

test('what is new shows also when the page after it fails, and nothing goes', async () => {
  const { getIds, refetch } = await openTwoPages();
  ids = [10, ...ids];
  failingPage = 3;
  await refetch();
  failingPage = undefined;
  expect(getIds()).toEqual([10, 9, 8, 7, 6, 5, 4]);
});

test('what is new shows soon while the page after it hangs', async () => {
  const { result, getIds } = await openTwoPages();
  ids = [10, ...ids];
  hangingPage = 3;
  jest.useFakeTimers();
  await act(async () => {
    void result.current.refetch();
    await jest.advanceTimersByTimeAsync(5000);
  });
  jest.useRealTimers();
  hangingPage = undefined;
  expect(getIds()).toEqual([10, 9, 8, 7, 6, 5, 4]);
});

/** An entry goes, another one moves up, and new ones come, also below a pinned one. */
function changeAtRandom({ chance, upTo }: ReturnType<typeof createRandom>, newest: number) {
  if (chance(0.5)) ids.splice(upTo(ids.length), 1);
  if (chance(0.3)) ids.unshift(...ids.splice(upTo(ids.length), 1));
  const added = Array.from({ length: upTo(chance(0.7) ? 3 : 15) }, (_, index) => newest - index);
  ids.splice(upTo(2), 0, ...added);
}

test('whatever has changed, a refetched list is the top of the current one, and the rest follows', async () => {
  const random = createRandom(3);
  for (let run = 1; run <= 40; run++) {
    const { result, getIds, refetch } = await openTwoPages();
    for (let round = random.upTo(2); round < 2; round++) {
      changeAtRandom(random, 100 + round * 100);
      const loaded = result.current.data!.pages.length;
      // Those that were pushed off may not come.
      failingPage = random.chance(0.3) ? loaded + 1 : undefined;
      await refetch();
      failingPage = undefined;
      expect(getIds().slice(0, loaded * 3)).toEqual(ids.slice(0, loaded * 3));
    }
    while (result.current.hasNextPage) await act(() => result.current.fetchNextPage());
    expect(getIds().filter((id) => ids.includes(id))).toEqual(ids);
    queryClient.clear();
  }
});
