import { useNavigation } from '@react-navigation/native';

import { getUpdatedFirstLikedBy, getUpdatedPostAfterLike } from '@/data/posts/likes';
import { useFollowPostMutation, usePostLikeMutation } from '@/data/posts/mutations';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { AppNavigation } from '@/routes/routes';

import { useAttendance } from './useAttendance';

/** What a member can do to a post, from a feed as from its details. */
export function usePostActions({ post }: { post: Post }) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const like = useLike(post);
  const { followPost } = useFollowPostMutation();
  const attendance = useAttendance(post);

  return {
    ...attendance,

    onLike: like,

    goToPostDetails: () =>
      navigation.push('PostDetailsScreen', {
        postId: post.id,
        communityId: String(communityId || ''),
        spaceId: post.space?.id,
      }),

    // The mutation takes a refused change back, and says so.
    onFollow: () => void followPost({ post }).catch(() => {}),

    onJoinLiveEventPress: (url: string) => navigation.navigate('LiveStreamWebViewScreen', { url }),
  };
}

function useLike(post: Post) {
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { likePost } = usePostLikeMutation();

  return () => {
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
  };
}
