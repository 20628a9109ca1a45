import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getDeletePostUrl, getPostFollowUrl, getPostLikeUrl } from '@/api/urls/posts';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { forgetPost, updateGetPostCache, updatePostEverywhere } from './cache';
import type { Post } from './records';

/** Likes a post, or takes the like back. */
export function usePostLikeMutation() {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    /** The post as it is after the tap. */
    ({ post }: { post: Post }) =>
      fetchRequest(
        getPostLikeUrl({ communityId, postId: post.id }),
        { method: post.is_liked ? 'POST' : 'DELETE' },
        true,
      ),
    {
      scope: ({ post }) => `like-post-${post.id}`,
      optimistic: ({ post }) =>
        updatePostEverywhere({ communityId, postId: post.id }, (copy) =>
          Boolean(copy.is_liked) === post.is_liked ? copy : withLikeOf(copy, post),
        ),
      onSuccess: () => addPoints(UserEngagementPointsPerAction.LikingAPost),
    },
  );
  return { likePost: mutateAsync, isLoading };
}

/** A copy that is newer than the tapped one keeps its own count. */
const withLikeOf = (copy: Post, { is_liked, first_liked_by }: Post): Post => ({
  ...copy,
  is_liked,
  first_liked_by,
  user_likes_count: Math.max(0, (copy.user_likes_count ?? 0) + (is_liked ? 1 : -1)),
});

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
        void apiClient.refetchQueries(['get-space', communityId, spaceId]);
        forgetPost({ communityId, postId });
      },
    },
  );
  return { deletePost: () => mutateAsync(), isLoading };
}
