import { useCommunityId } from '@/data/session/useCommunityId';
import { getCommentPlace } from '@/data/writing/places';
import { useDraft } from '@/data/writing/store';
import { useHasWords } from '@/data/writing/useHasWords';

/** Whether something is written or unsent below a post or, with its id, on a comment's own screen. */
export function useHasReply(postId: number, commentId?: number) {
  const communityId = useCommunityId();
  const isWritten = useHasWords(getCommentPlace(communityId, postId, commentId));
  const isSent = useDraft(getCommentPlace(communityId, postId), ({ outbox }) =>
    outbox.some(({ answers }) => answers?.commentId === commentId),
  );
  return isWritten || isSent;
}
