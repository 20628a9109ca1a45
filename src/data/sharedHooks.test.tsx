/*
 * Renders the query hooks of several data folders on the real query client, with only the request
 * function and two contexts mocked, so caching, paging and the conditions for a request are tested
 * together. `enter` picks the current community and `request` supplies the answers; both are set
 * anew before each test. The tests share one query client, which is why it is emptied after each
 * of them.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { useGetAllEvents } from '@/data/events/queries';
import { useGetHomeApi } from '@/data/home/queries';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { useGetMembers } from '@/data/members/queries';
import { useCommunityContext } from '@/data/session/CommunityContext';
import {
  useGetSpaceApi,
  useGetSpacesApi,
  useGetUnreadSpaceNotifications,
  useSpaceSearch,
} from '@/data/spaces/queries';

// Jest lifts these mocks above the imports, so the hooks already find the mocked modules when they
// load.
jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn(async () => ({})) }));
jest.mock('@/data/session/CommunityContext', () => ({ useCommunityContext: jest.fn() }));
// Until a test sets another answer, each post counts as blocked: a test that expects posts has to
// say whose are hidden.
jest.mock('@/data/members/BlockedUsersContext', () => ({
  useBlockedUsersContext: jest.fn(() => ({ isPostFromBlockedUser: () => true })),
}));

const request = jest.mocked(fetchRequest);
const enter = (community: object | null) =>
  jest.mocked(useCommunityContext).mockReturnValue({ currentCommunity: community } as never);
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

beforeEach(() => {
  // The reset also drops one-time answers that a test queued but never used, which would otherwise
  // reach the next test. It removes the default answer as well, so that is given again.
  request.mockReset().mockResolvedValue({});
  enter({ id: 5 });
});
afterEach(() => queryClient.clear());

test('home posts lose those without an id, of blocked members, and repeats', async () => {
  const post = (id: number | undefined, author = 1) => ({
    id,
    author: { community_member_id: author },
  });
  // Of the six records on the two pages, three remain: post 4 is by the blocked author 9, one post
  // has no id, and post 2 comes twice.
  request.mockResolvedValueOnce({
    records: [post(4, 9), post(1), post(2), post(undefined)],
    page: 1,
    has_next_page: true,
  });
  request.mockResolvedValueOnce({ records: [post(2), post(3)], page: 2 });
  jest.mocked(useBlockedUsersContext).mockReturnValue({
    isPostFromBlockedUser: (candidate: ReturnType<typeof post>) =>
      candidate.author.community_member_id !== 9,
  } as never);
  const { result } = renderHook(() => useGetHomeApi(), { wrapper });
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  // One-time answers are handed out in the order of the requests, so the first page must have
  // arrived before the second is asked for.
  await result.current.fetchNextPage();
  await waitFor(() => expect(result.current.posts).toHaveLength(3));
  expect(result.current.posts).toEqual([post(1), post(2), post(3)]);
});

// Each row gives a name, a hook and the current community. An options object replaces the hook's
// default as a whole, so `{}` leaves `enabled` undefined and the spaces are not requested.
test.each([
  ['no community', () => useGetHomeApi(), null],
  ['no community for a space', () => useGetSpaceApi(3), null],
  ['no space id', () => useGetSpaceApi(0), { id: 5 }],
  ['events without being asked', () => useGetAllEvents({ showPastEvents: true }), { id: 5 }],
  ['spaces without being asked', () => useGetSpacesApi({}), { id: 5 }],
  ['a search without a type', () => useSpaceSearch({ enabled: true }), { id: 5 }],
] as [string, () => { isLoading: boolean }, object | null][])(
  '%s: nothing is requested',
  (_case, useHook, community) => {
    enter(community);
    const { result } = renderHook(useHook, { wrapper });
    // A query that is switched off must not count as loading, or whoever waits for the loading to
    // end would wait forever.
    expect(result.current.isLoading).toBe(false);
    expect(request).not.toHaveBeenCalled();
  },
);

// Both hooks run in the same render. Were the page size missing from the cache key, they would
// share one entry, and the second list would not get its own request. The call without a size asks
// for 20.
test('member lists of different page sizes keep apart', async () => {
  const { result } = renderHook(
    () => [useGetMembers({ perPage: 10 }), useGetMembers({})] as const,
    { wrapper },
  );
  await waitFor(() => expect(result.current[1].isLoading).toBe(false));
  expect(request.mock.calls.map(([url]) => new URL(url).search)).toEqual([
    '?per_page=10&page=1',
    '?per_page=20&page=1',
  ]);
});

test('unread content is summed over the spaces', async () => {
  // The third space has counts that are no numbers. They add 0, so the totals are 2 + 4 = 6 and 3
  // + 5 = 8.
  request.mockResolvedValueOnce([
    { id: 1, unread_notifications_count: 2, unread_content_count: 3 },
    { id: 2, unread_notifications_count: 4, unread_content_count: 5 },
    { id: 3, unread_notifications_count: {}, unread_content_count: 'many' },
  ]);
  const { result } = renderHook(() => useGetUnreadSpaceNotifications(), { wrapper });
  await waitFor(() => expect(result.current.totalUnreadNotificationsCount).toBe(6));
  expect(result.current.totalUnreadContentCount).toBe(8);
  expect(result.current.spaceNotificationsObject?.[2]).toMatchObject({ unread_content_count: 5 });
});
