import { getCommentUrl } from '@/api/urls/comments';
import { keepReply } from '@/data/comments/keepReply';
import { useGetCommentsApi } from '@/data/comments/queries';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getCommentPlace } from '@/data/writing/places';
import { useOrphans } from '@/data/writing/useOrphans';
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
  useOrphans(draftKey, {
    getUrl: (commentId) => getCommentUrl({ communityId, postId, commentId }),
    keep: (commentId) => keepReply(communityId, postId, commentId),
  });
  const thread = useCommentThread({ draftKey, comments, postId, post });
  return {
    ...thread,
    isLoading,
    query,
    refetchComments: () => Promise.all([query.refetch(), thread.refetchReplies()]),
  };
}
