import { queryClient } from '@/api/query/queryClient';

import {
  filterPostFromHomeCache,
  updateGetPostCache,
  updatePostInGetHomeCache,
  updatePostInGetPostsCache,
} from './cache';
import type { Post } from './records';

const post = (id: number) => ({ id, comment_count: 1 }) as Post;
const feed = (...pages: number[][]) => ({
  pages: pages.map((ids, index) => ({
    records: ids.map(post),
    page: index + 1,
    has_next_page: true,
  })),
  pageParams: pages.map((_, index) => index + 1),
});
const countComment = (one: Post) => ({ ...one, comment_count: (one.comment_count ?? 0) + 1 });
const counts = (key: unknown[]) =>
  queryClient
    .getQueryData<ReturnType<typeof feed>>(key)
    ?.pages.map(({ records }) => records.map(({ id, comment_count }) => [id, comment_count]));

afterEach(() => queryClient.clear());

test('a change reaches the copies under exactly its key', () => {
  const keys = [
    ['get-home', 5, undefined],
    ['get-home', 5, 'popular'],
    ['get-posts', 5, 3, 'false', undefined, 'latest'],
    ['get-posts', 5, 3, 'true', undefined, 'latest'],
  ];
  for (const key of keys) queryClient.setQueryData(key, feed([1, 2], [2, 3]));

  updatePostInGetHomeCache({ params: { communityId: 5, postId: 2 }, updater: countComment });
  const params = { communityId: 5, spaceId: 3, hasPastEvents: false, sort: 'latest', postId: 2 };
  const undo = updatePostInGetPostsCache({ params, updater: countComment });
  const changed = [
    [
      [1, 1],
      [2, 2],
    ],
    [
      [2, 2],
      [3, 1],
    ],
  ];
  const same = [
    [
      [1, 1],
      [2, 1],
    ],
    [
      [2, 1],
      [3, 1],
    ],
  ];
  expect(keys.map(counts)).toEqual([changed, same, changed, same]);
  undo();
  expect(keys.map(counts)).toEqual([changed, same, same, same]);
});

test('ids are numbers in the feeds, and texts too for the details; nothing is created', () => {
  queryClient.setQueryData(['get-post', 5, 12, 3], post(12));
  const params = { communityId: 5, postId: '12', spaceId: '3' };
  updateGetPostCache({ params, updater: countComment });
  updateGetPostCache({ params: { ...params, postId: 13 }, updater: countComment });
  expect(queryClient.getQueryData(['get-post', 5, 12, 3])).toMatchObject({ comment_count: 2 });
  expect(queryClient.getQueryCache().getAll()).toHaveLength(1);
});

test('a removed post leaves its page in place', () => {
  queryClient.setQueryData(['get-home', 5, undefined], feed([1], [1, 2]));
  filterPostFromHomeCache({ params: { communityId: 5, postId: 1 } });
  expect(counts(['get-home', 5, undefined])).toEqual([[], [[2, 1]]]);
});
