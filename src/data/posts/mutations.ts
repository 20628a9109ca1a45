import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getDeletePostUrl, getPostFollowUrl, getPostLikeUrl } from '@/api/urls/posts';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import type { CommunityMember } from '@/data/session/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { SPACE_KEY } from '@/data/spaces/keys';

import { forgetPost, updateGetPostCache, updatePostEverywhere } from './cache';
import { getUpdatedPostAfterLike } from './likes';
import type { Post } from './records';

type Like = { post: Post; communityMember: CommunityMember };

/** Likes a post, or takes the like back. `post` is as it was before the tap. */
export function usePostLikeMutation() {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    ({ post }: Like) =>
      fetchRequest(
        getPostLikeUrl({ communityId, postId: post.id }),
        { method: post.is_liked ? 'DELETE' : 'POST' },
        true,
      ),
    {
      scope: ({ post }) => `like-post-${post.id}`,
      optimistic({ post, communityMember }) {
        const isLiked = Boolean(post.is_liked);
        // A copy that is newer than the tapped one may know of the like.
        return updatePostEverywhere({ communityId, postId: post.id }, (copy) =>
          Boolean(copy.is_liked) === isLiked
            ? getUpdatedPostAfterLike({ post: copy, communityMember, isLiked })
            : copy,
        );
      },
      onSuccess: () => addPoints(UserEngagementPointsPerAction.LikingAPost),
    },
  );
  return { likePost: mutateAsync, isLoading };
}

/** Stands for the follow until the post is loaded again: only its presence is read. */
const UNKNOWN_FOLLOW_ID = 1;

/** Follows the post's discussion, or stops. */
export function useFollowPostMutation() {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    ({ post }: { post: Post }) =>
      fetchRequest(
        getPostFollowUrl({ communityId, postId: post.id }),
        { method: post.post_follower_id ? 'DELETE' : 'POST' },
        true,
      ),
    {
      scope: ({ post }) => `follow-post-${post.id}`,
      optimistic: ({ post }) =>
        updateGetPostCache({
          params: { communityId, postId: post.id, spaceId: post.space.id },
          updater: (copy) => ({
            ...copy,
            post_follower_id: post.post_follower_id ? null : UNKNOWN_FOLLOW_ID,
          }),
        }),
      onSuccess: () => addPoints(UserEngagementPointsPerAction.FollowingAPost),
    },
  );
  return { followPost: mutateAsync, isLoading };
}

type Deletion = { success?: boolean; message?: string };

/** The caller reads `success`: a refusal may come as an ordinary answer. */
export function useDeletePostApi({ postId, spaceId }: { postId: number; spaceId: number }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    () =>
      fetchRequest<Deletion>(
        getDeletePostUrl({ communityId, spaceId, postId }),
        { method: 'DELETE' },
        true,
      ),
    {
      onSuccess({ success }) {
        if (!success) return;
        void apiClient.refetchQueries([SPACE_KEY, communityId, spaceId]);
        forgetPost({ communityId, postId });
      },
    },
  );
  return { deletePost: () => mutateAsync(), isLoading };
}
