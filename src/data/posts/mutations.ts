import { deleteRecord, tellsSuccess } from '@/api/deleteRecord';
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
import { POST_KEY } from './keys';
import { getUpdatedPostAfterLike } from './likes';
import type { Post } from './records';

type Like = { post: Post; communityMember: CommunityMember };

/** Optimistic update: likes a post, or takes the like back if `post.is_liked`. */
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
        // Idempotent: a newer copy may already include the like.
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

/** Placeholder until the post is refetched: only whether there is an id matters. */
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

export function useDeletePostApi({ postId, spaceId }: { postId: number; spaceId: number }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    () => deleteRecord(getDeletePostUrl({ communityId, spaceId, postId }), tellsSuccess),
    {
      onSuccess() {
        void apiClient.refetchQueries([SPACE_KEY, communityId, spaceId]);
        forgetPost({ communityId, postId });
      },
      // It may be gone all the same.
      onError: () => void apiClient.invalidateQueries([POST_KEY, communityId, postId]),
    },
  );
  return { deletePost: () => mutateAsync(), isLoading };
}
