import { useGetComment } from '@/data/comments/queries';
import { getCommentPlace } from '@/data/drafts/places';
import { useCommunityId } from '@/data/session/useCommunityId';
import { CommentComposer } from '@/screens/shared/comments/CommentComposer';
import { useCommentThread } from '@/screens/shared/comments/useCommentThread';

type LeftReplyProps = { postId: number; commentId: number };

/** The words of a reply that can't be sent any more, for as long as there are some. */
export function LeftReply({ postId, commentId }: LeftReplyProps) {
  const { comment } = useGetComment({ postId, commentId });
  const thread = useCommentThread({
    draftKey: getCommentPlace(useCommunityId(), postId, commentId),
    comments: comment ? [comment] : [],
    postId,
    post: undefined,
    isSingleComment: true,
  });
  return thread.hasWords && <CommentComposer thread={thread} />;
}
