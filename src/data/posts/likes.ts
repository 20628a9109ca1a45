import type { CommunityMember } from '@/data/session/records';

import type { Post } from './records';

type Tap = {
  post: Post;
  communityMember: Pick<CommunityMember, 'user_id' | 'name' | 'avatar_url'>;
  /** Before the tap. */
  isLiked: boolean;
};

export function getUpdatedPostAfterLike({ post, communityMember, isLiked }: Tap): Post {
  const { user_id: id, name, avatar_url } = communityMember;
  const likers = post.first_liked_by ?? [];
  return {
    ...post,
    is_liked: !isLiked,
    user_likes_count: Math.max(0, (post.user_likes_count ?? 0) + (isLiked ? -1 : 1)),
    first_liked_by: isLiked
      ? likers.filter((liker) => liker.id !== id)
      : [...likers, { id, name, avatar_url }],
  };
}
