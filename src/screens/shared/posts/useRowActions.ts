import { useNavigation } from '@react-navigation/native';

import { getUpdatedFirstLikedBy, getUpdatedPostAfterLike } from '@/data/posts/likes';
import { usePostLikeMutation } from '@/data/posts/mutations';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { AppNavigation } from '@/routes/routes';

/** What every row of a feed can do; whatever else a post offers costs its own place alone. */
export function useRowActions(post: Post) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { likePost } = usePostLikeMutation();

  return {
    goToPostDetails: () =>
      navigation.push('PostDetailsScreen', {
        postId: post.id,
        communityId: String(communityId || ''),
        spaceId: post.space?.id,
      }),
    onLike() {
      if (!member) return;
      const isLiked = Boolean(post.is_liked);
      const firstLikedBy = getUpdatedFirstLikedBy({
        firstLikedBy: post.first_liked_by ?? [],
        communityMember: member,
        avatarUrl: member.avatar_url,
        isLiked,
      });
      likePost({ post: getUpdatedPostAfterLike({ post, firstLikedBy, isLiked }) }).catch((error) =>
        console.warn(error),
      );
    },
  };
}
