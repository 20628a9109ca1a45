import { getUpdatedPostAfterLike } from './likes';
import type { Post } from './records';

test('liking and unliking a post', () => {
  const communityMember = { user_id: 7, name: 'Mia', avatar_url: '/a' };
  const post = { id: 1, first_liked_by: [{ id: 3, name: 'Leo' }] } as Post;

  const liked = getUpdatedPostAfterLike({ post, communityMember, isLiked: false });
  expect(liked).toMatchObject({ id: 1, is_liked: true, user_likes_count: 1 });
  expect(liked.first_liked_by).toEqual([
    { id: 3, name: 'Leo' },
    { id: 7, name: 'Mia', avatar_url: '/a' },
  ]);
  expect(getUpdatedPostAfterLike({ post: liked, communityMember, isLiked: true })).toEqual({
    ...post,
    is_liked: false,
    user_likes_count: 0,
  });
});
