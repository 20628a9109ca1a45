import type { Comment } from '@/data/comments/records';
import { CommentComposer } from '@/screens/comments/CommentComposer';
import { useCommentThread } from '@/screens/comments/useCommentThread';

type LeftReplyProps = {
  postId: number;
  commentId: number;
  /** What is still known of it. Asking here would ask again for what was refused, without end. */
  comment: Comment | undefined;
};

/** The words of a reply that can't be sent any more, for as long as there are some. */
export function LeftReply({ postId, commentId, comment }: LeftReplyProps) {
  const thread = useCommentThread({
    comments: comment ? [comment] : [],
    postId,
    post: undefined,
    onlyCommentId: commentId,
  });
  return thread.hasWords && <CommentComposer thread={thread} />;
}
