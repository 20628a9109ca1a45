import type { CommunityMember } from '@/data/session/records';

import type { Post, PostLiker } from './records';

/** In both functions `isLiked` is the state before the member tapped. */

export const getUpdatedFirstLikedBy = ({
  firstLikedBy,
  communityMember: { user_id: id, name },
  avatarUrl,
  isLiked,
}: {
  firstLikedBy: PostLiker[];
  communityMember: Pick<CommunityMember, 'user_id' | 'name'>;
  avatarUrl: string | null | undefined;
  isLiked: boolean;
}): PostLiker[] =>
  isLiked
    ? firstLikedBy.filter((liker) => liker.id !== id)
    : [...firstLikedBy, { id, name, avatar_url: avatarUrl }];

export const getUpdatedPostAfterLike = ({
  post,
  firstLikedBy,
  isLiked,
}: {
  post: Post;
  firstLikedBy: PostLiker[];
  isLiked: boolean;
}): Post => ({
  ...post,
  first_liked_by: firstLikedBy,
  is_liked: !isLiked,
  user_likes_count: (post.user_likes_count ?? 0) + (isLiked ? -1 : 1),
});
