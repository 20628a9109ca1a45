import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useDeleteCommentApi, useDeleteCommentReplyApi } from '@/data/comments/mutations';
import type { Comment } from '@/data/comments/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { nameWithReplies } from '@/screens/shared/nameWithReplies';

type Options = {
  postId: number;
  /** Not for replies. */
  onCommentDeleted?: () => void;
};

/** Deletes a comment or a reply once the member has confirmed it. */
export function useCommentDeletion({ postId, onCommentDeleted }: Options) {
  const { showActionSheet } = useCustomActionSheet();
  const { deleteComment } = useDeleteCommentApi({ postId });
  const { deleteCommentReply } = useDeleteCommentReplyApi({ postId });

  const remove = async (comment: Comment) => {
    const { id, parent_comment_id: commentId } = comment;
    await (commentId ? deleteCommentReply({ commentId, replyId: id }) : deleteComment({ comment }));
    showToast(t('post.commentDeleted'));
    if (!commentId) onCommentDeleted?.();
  };

  return (comment: Comment) =>
    showActionSheet(
      {
        options: [t('post.actions.deleteComment'), t('post.actions.cancelComment')],
        // The comments may have moved just before the finger came down.
        title: nameWithReplies(
          comment.tiptap_body?.kovalo_ios_fallback_text,
          comment.replies_count,
        ),
        message: t('post.actions.deleteCommentDescription'),
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
      },
      (index) => {
        // A refusal has been said already.
        if (index === 0) remove(comment).catch(() => {});
      },
    );
}
