import { getUpdatedFirstLikedBy, getUpdatedPostAfterLike } from './likes';
import type { Post } from './records';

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
