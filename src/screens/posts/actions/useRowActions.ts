/*
 * Gives a feed row two handlers, one that opens the details of its post and one that likes it.
 */
import { useNavigation } from '@react-navigation/native';

import { usePostLikeMutation } from '@/data/posts/mutations';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { AppNavigation } from '@/routes/routes';

/** The actions that all rows of a feed need; others have hooks of their own, to keep rows cheap. */
export function useRowActions(post: Post) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const { currentCommunityMember: communityMember } = useCommunityMemberContext();
  const { likePost } = usePostLikeMutation();

  return {
    // push adds a screen even when details are open already, so one post can lead to another and
    // back.
    goToPostDetails: () =>
      navigation.push('PostDetailsScreen', {
        postId: post.id,
        communityId: String(communityId || ''),
        spaceId: post.space?.id,
      }),
    onLike() {
      // A like needs a member to stand for; until there is one, the press does nothing.
      if (!communityMember) return;
      likePost({ post, communityMember }).catch((error) => console.warn(error));
    },
  };
}
