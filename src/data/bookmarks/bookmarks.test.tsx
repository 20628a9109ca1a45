import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { showToast } from '@/device/toast/showToast';

import type { BookmarkPlace } from './mutations';
import { useToggleBookmark } from './useToggleBookmark';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/toast/showToast');
jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn() }));
jest.mock('@/data/session/useCommunityId', () => ({ useCommunityId: () => 5 }));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({ currentCommunityMember: { id: 1 } }),
}));

const request = jest.mocked(fetchRequest);
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);
const list = (...records: object[]) => ({ pages: [{ records }], pageParams: [1] });

const openToggle = (place: BookmarkPlace) => {
  const { result } = renderHook(() => useToggleBookmark(place), { wrapper });
  return (record: { id: number; bookmark_id?: number }) =>
    act(() => result.current.toggleBookmark(record));
};

beforeEach(() => jest.clearAllMocks());
afterEach(() => queryClient.clear());

const room = { chatRoomUuid: 'room' };
test.each<[BookmarkPlace, unknown[], (bookmark_id?: number | null) => object]>([
  [
    { bookmarkType: 'event', postId: 7, spaceId: 3 },
    ['get-post', 5, 7, 3],
    (bookmark) => ({ id: 7, bookmark_id: bookmark }),
  ],
  [
    { bookmarkType: 'lesson', courseId: 3, lessonId: 7 },
    ['get-course-lesson', 5, 3, 7],
    (bookmark) => ({ id: 7, bookmark_id: bookmark }),
  ],
  [
    { bookmarkType: 'comment', postId: 2 },
    ['get-comments', 5, 2],
    (bookmark) => list({ id: 6 }, { id: 8, replies: [{ id: 7, bookmark_id: bookmark }] }),
  ],
  [
    { bookmarkType: 'message', ...room },
    ['get-chat-room-messages', 5, 'room', null, null],
    (bookmark) => list({ id: 6 }, { id: 7, bookmark_id: bookmark }),
  ],
])('the cached record knows of its bookmark: %j', async (place, key, getData) => {
  queryClient.setQueryData(key, getData(null));
  const toggle = openToggle(place);

  request.mockResolvedValue({ id: 90, community_member_id: 1 });
  await toggle({ id: 7 });
  expect(queryClient.getQueryData(key)).toEqual(getData(90));
  await toggle({ id: 7, bookmark_id: 90 });
  expect(queryClient.getQueryData(key)).toEqual(getData(null));
  expect(request.mock.calls.map(([url, options]) => [options?.method, url])).toEqual([
    ['POST', expect.stringMatching(/\/v3\/community\/5\/bookmarks$/)],
    ['DELETE', expect.stringMatching(/\/v3\/community\/5\/bookmarks\/90$/)],
  ]);
});

test('a refused bookmark changes nothing and is not called saved', async () => {
  const key = ['get-post', 5, 7, 3];
  queryClient.setQueryData(key, { id: 7 });
  request.mockRejectedValue(new Error('Not now.'));
  await openToggle({ bookmarkType: 'post', postId: 7, spaceId: 3 })({ id: 7 });
  expect(queryClient.getQueryData(key)).toEqual({ id: 7 });
  expect(jest.mocked(showToast).mock.calls).toEqual([['Not now.']]);
});

test('an answer from before the bookmark does not hide it', async () => {
  const key = ['get-course-lesson', 5, 3, 7];
  queryClient.setQueryData(key, { id: 7 });
  let answer = (_lesson: object) => {};
  const refresh = queryClient.fetchQuery({
    queryKey: key,
    staleTime: 0,
    queryFn: () => new Promise<object>((resolve) => (answer = resolve)),
  });
  request.mockResolvedValue({ id: 90, community_member_id: 1 });
  await openToggle({ bookmarkType: 'lesson', courseId: 3, lessonId: 7 })({ id: 7 });
  answer({ id: 7, bookmark_id: null });
  await act(() => refresh);
  expect(queryClient.getQueryData(key)).toEqual({ id: 7, bookmark_id: 90 });
});
