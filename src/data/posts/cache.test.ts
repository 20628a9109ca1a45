/*
 * Tests how changes to one post spread through the cached feeds and the post's details, on the
 * app's real `queryClient` and without a network. Feeds are built as pages of small posts and read
 * back as pairs of id and comment count, which makes each expectation a plain table. The cache is
 * shared, so it is cleared after each test.
 */
import { queryClient } from '@/api/query/queryClient';

import { forgetPost, updateCards, updateGetPostCache, updatePostEverywhere } from './cache';
import type { Post } from './records';

const post = (id: number) => ({ id, comment_count: 1 }) as Post;
/**
 * Builds an infinite query's data from lists of ids: `feed([1, 2], [2, 3])` gives two pages
 * numbered 1 and 2, with post 2 on both.
 */
const feed = (...pages: number[][]) => ({
  pages: pages.map((ids, index) => ({
    records: ids.map(post),
    page: index + 1,
    has_next_page: true,
  })),
  pageParams: pages.map((_, index) => index + 1),
});
/**
 * Returns a copy. Changing the post in place would also alter data that the cache still holds.
 */
const countComment = (one: Post) => ({ ...one, comment_count: (one.comment_count ?? 0) + 1 });
const counts = (key: unknown[]) =>
  queryClient
    .getQueryData<ReturnType<typeof feed>>(key)
    ?.pages.map(({ records }) => records.map(({ id, comment_count }) => [id, comment_count]));

afterEach(() => queryClient.clear());

test('a change reaches the post in every feed of its community, and can be taken back', () => {
  // Keys of different kinds and lengths that share community 5 in second place; `otherCommunity`
  // has 6 there and must stay untouched.
  const feeds = [
    ['get-home', 5, undefined],
    ['get-home', 5, 'popular'],
    ['get-posts', 5, 3, 'false', 7, 'latest'],
    ['get-posts-by-member-id', 5, 8],
  ];
  const otherCommunity = ['get-home', 6, undefined];
  for (const key of [...feeds, otherCommunity]) {
    queryClient.setQueryData(key, feed([1, 2], [2, 3]));
  }
  queryClient.setQueryData(['get-post', 5, 2, 3], post(2));
  const all = [...feeds, otherCommunity];
  const before = all.map(counts);

  // Post 2 stands on both pages, and both copies go from 1 to 2 while posts 1 and 3 keep their 1.
  // The returned function restores the feeds.
  const undo = updatePostEverywhere({ communityId: 5, postId: 2 }, countComment);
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
  expect(all.map(counts)).toEqual([...feeds.map(() => changed), before[0]]);
  expect(queryClient.getQueryData(['get-post', 5, 2, 3])).toMatchObject({ comment_count: 2 });

  undo();
  expect(all.map(counts)).toEqual(before);
});

test('the details know their ids as texts, too; nothing is created', () => {
  queryClient.setQueryData(['get-post', 5, 12, 3], post(12));
  const params = { communityId: 5, postId: '12', spaceId: '3' };
  updateGetPostCache({ params, updater: countComment });
  // Post 13 has no entry, so nothing may happen; the single query counted at the end proves that
  // none was added.
  updateGetPostCache({ params: { ...params, postId: 13 }, updater: countComment });
  expect(queryClient.getQueryData(['get-post', 5, 12, 3])).toMatchObject({ comment_count: 2 });
  expect(queryClient.getQueryCache().getAll()).toHaveLength(1);
});

test('older lists learn what the details tell, newer ones keep what they know', () => {
  // The times decide: the details date from 2000, so the home feed of 1000 takes over their count
  // of 7, while the space's feed of 3000 keeps its 1.
  queryClient.setQueryData(['get-home', 5, undefined], feed([1, 2]), { updatedAt: 1000 });
  queryClient.setQueryData(['get-posts', 5, 3], feed([2]), { updatedAt: 3000 });
  const details = { ...post(2), comment_count: 7, is_liking_enabled: true, body_plain_text: 'All' };
  queryClient.setQueryData(['get-post', 5, 2, 3], details, { updatedAt: 2000 });
  updateCards(5, 2, 3);
  expect(counts(['get-home', 5, undefined])).toEqual([
    [
      [1, 1],
      [2, 7],
    ],
  ]);
  expect(counts(['get-posts', 5, 3])).toEqual([[[2, 1]]]);
  const card = queryClient.getQueryData<ReturnType<typeof feed>>(['get-home', 5, undefined])
    ?.pages[0]?.records[1];
  // The card gains `is_liking_enabled` but not `body_plain_text`, which stays with the details.
  expect(card).toEqual({ id: 2, comment_count: 7, is_liking_enabled: true });
});

test('a removed post leaves its page in place', () => {
  // The first page loses its sole post yet remains as an empty page, so pages and `pageParams`
  // still match in number.
  queryClient.setQueryData(['get-home', 5, undefined], feed([1], [1, 2]));
  forgetPost({ communityId: 5, postId: 1 });
  expect(counts(['get-home', 5, undefined])).toEqual([[], [[2, 1]]]);
});

test('a feed that was asked for before does not bring a deleted post back', async () => {
  const key = ['get-home', 5, undefined];
  queryClient.setQueryData(key, feed([1, 2]));
  // Starts a fetch whose answer still contains post 1. `staleTime` 0 makes it run although the
  // feed has just been set.
  const refresh = queryClient.fetchQuery({
    queryKey: key,
    queryFn: async () => feed([1, 2]),
    staleTime: 0,
  });
  // Comes between the request and its answer: the post must be missing after the late answer has
  // arrived, too.
  forgetPost({ communityId: 5, postId: 1 });
  await refresh;
  expect(counts(key)).toEqual([[[2, 1]]]);
});
