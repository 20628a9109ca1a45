import { getCommentsWithUpdateReplies, getRepliesPageParam } from '@/data/comments/replies';

import { getUpdatedFirstLikedBy, getUpdatedPostAfterLike } from './likes';
import type { Comment, Post } from './records';

test('liking and unliking a post', () => {
  const communityMember = { user_id: 7, name: 'Mia' };
  const toggle = (post: Post, isLiked: boolean) => {
    const liker = { communityMember, avatarUrl: '/a', isLiked };
    const firstLikedBy = getUpdatedFirstLikedBy({
      firstLikedBy: post.first_liked_by ?? [],
      ...liker,
    });
    return getUpdatedPostAfterLike({ post, firstLikedBy, isLiked });
  };
  const post = { id: 1, first_liked_by: [{ id: 3, name: 'Leo' }] } as Post;

  const liked = toggle(post, false);
  expect(liked).toMatchObject({ id: 1, is_liked: true, user_likes_count: 1 });
  expect(liked.first_liked_by).toEqual([
    { id: 3, name: 'Leo' },
    { id: 7, name: 'Mia', avatar_url: '/a' },
  ]);
  expect(toggle(liked, true)).toEqual({ ...post, is_liked: false, user_likes_count: 0 });
});

describe('replies', () => {
  const repliesFrom = (first: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({ id: first + index }) as Comment);
  const commentWith = (replies: Comment[]) => ({ id: 1, replies, replies_count: 30 }) as Comment;

  test.each([
    [0, 1],
    [3, 1],
    [9, 1],
    [10, 2],
    [19, 2],
    [20, 3],
  ])('with %i loaded the next page is %i', (loaded, page) => {
    const commentsState = [commentWith(repliesFrom(10, loaded))];
    expect(getRepliesPageParam({ commentsState, repliesCommentId: 1 })).toBe(page);
  });

  const update = (loaded: Comment[], pageParam: number, replies: Comment[]) => {
    const other = { id: 2 } as Comment;
    const [comment, untouched] = getCommentsWithUpdateReplies({
      comments: [commentWith(loaded), other],
      commentsState: null,
      pageParam,
      replies,
      repliesCommentId: 1,
      shouldDecreaseCount: true,
    });
    expect(untouched).toBe(other);
    expect(comment?.replies_count).toBe(29);
    return comment?.replies?.map(({ id }) => id);
  };

  test('the first page replaces, a later one adds what is new', () => {
    expect(update(repliesFrom(10, 3), 1, repliesFrom(50, 2))).toEqual([50, 51]);
    expect(update(repliesFrom(10, 3), 2, repliesFrom(11, 3))).toEqual([10, 11, 12, 13]);
  });
});
