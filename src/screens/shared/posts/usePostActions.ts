import { useNavigation } from '@react-navigation/native';

import type { FeedPlace } from '@/data/posts/cache';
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

    /** Takes the feed that the member is in. */
    onLike: like,

    goToPostDetails: (activeTopicId?: number | null, activeFeedSort?: string) =>
      navigation.push('PostDetailsScreen', {
        postId: post.id,
        communityId: String(communityId || ''),
        spaceId: post.space?.id,
        activeTopicId: activeTopicId ?? undefined,
        activeFeedSort,
      }),

    // The mutation takes a refused change back, and says so.
    onFollow: () => void followPost({ post }).catch(() => {}),

    onJoinLiveEventPress: (url: string) => navigation.navigate('LiveStreamWebViewScreen', { url }),
  };
}

function useLike(post: Post) {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const { likePost } = usePostLikeMutation();

  return (
    activeTopicId?: FeedPlace['activeTopicId'],
    activeFeedSort?: FeedPlace['activeFeedSort'],
  ) => {
    if (!member) return;
    const isLiked = Boolean(post.is_liked);
    const firstLikedBy = getUpdatedFirstLikedBy({
      firstLikedBy: post.first_liked_by ?? [],
      communityMember: member,
      avatarUrl: member.avatar_url,
      isLiked,
    });
    likePost({
      communityId,
      post: getUpdatedPostAfterLike({ post, firstLikedBy, isLiked }),
      spaceId: Number(post.space?.id),
      activeTopicId,
      activeFeedSort,
    }).catch((error) => console.warn(error));
  };
}
