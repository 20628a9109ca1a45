import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { moveReplies } from '@/data/drafts/moveDraft';
import { getCommentPlace } from '@/data/drafts/places';
import { useCommunityId } from '@/data/session/useCommunityId';

/**
 * Who is replying below a post and taps the notification of the next answer comes to the comment's own
 * screen, and goes on writing here. Left, the reply is found below the post again.
 */
export function useBegunReply(postId: number, commentId: number) {
  const communityId = useCommunityId();
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    const belowPost = getCommentPlace(communityId, postId);
    const here = getCommentPlace(communityId, postId, commentId);
    void moveReplies(belowPost, here, commentId);
    return () => void moveReplies(here, belowPost, commentId);
  }, [communityId, postId, commentId, isInFront]);
}
