import { useGetCommentsApi } from '@/data/comments/queries';
import { getCommentPlace } from '@/data/drafts/places';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommentThread } from '@/screens/shared/comments/useCommentThread';

type Options = {
  postId: number;
  /** Absent while it loads; its comments needn't wait for it. */
  post: Post | undefined;
};

/** The comments of a post, for `CommentList` and `CommentComposer`. */
export function usePostComments({ postId, post }: Options) {
  const communityId = useCommunityId();
  const { comments, isLoading, ...query } = useGetCommentsApi({ postId });
  const draftKey = getCommentPlace(communityId, postId);
  const thread = useCommentThread({ draftKey, comments, postId, post });
  return {
    ...thread,
    isLoading,
    query,
    refetchComments: () => Promise.all([query.refetch(), thread.refetchReplies()]),
  };
}
