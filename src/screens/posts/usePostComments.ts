import { useGetCommentsApi } from '@/data/comments/queries';
import type { Post } from '@/data/posts/records';
import { useCommentThread } from '@/screens/comments/useCommentThread';

type Options = {
  postId: number;
  /** Absent while it loads; its comments needn't wait for it. */
  post: Post | undefined;
};

/** The comments of a post, for `CommentList` and `CommentComposer`. */
export function usePostComments({ postId, post }: Options) {
  const { comments, isLoading, ...query } = useGetCommentsApi({ postId });
  const thread = useCommentThread({ comments, postId, post });
  return {
    ...thread,
    isLoading,
    query,
    refetchComments: () => Promise.all([query.refetch(), thread.refetchReplies()]),
  };
}
