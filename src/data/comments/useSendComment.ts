import { findInList } from '@/api/ask';
import {
  getCommentAPostUrlWithoutQueryParams,
  getReplyACommentUrlWithoutQueryParams,
} from '@/api/urls/comments';
import { getCommentsByMemberId } from '@/api/urls/members';
import { isSameBody } from '@/data/richText/isSameBody';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getSignedIds } from '@/data/uploads/getSignedIds';
import type { Outgoing } from '@/data/writing/records';
import { type FindSent, isNewer, sendOnce } from '@/data/writing/sendOnce';

import { getRequestBody } from './getRequestBody';
import type { Comment } from './records';

export type CommentPlace = {
  postId: number;
  /** What is replied to. */
  commentId?: number;
};

/** Looks among the member's newest comments for one that may have arrived. */
export function useFindSentComment() {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const url = member?.id
    ? getCommentsByMemberId({ communityId, memberId: member.id, pageParam: 1 })
    : undefined;
  return ({ postId, commentId }: CommentPlace): FindSent<Comment> =>
    (outgoing) =>
      findInList<Comment>(
        url,
        (comment) =>
          comment.post_id === postId &&
          (comment.parent_comment_id ?? undefined) === commentId &&
          isNewer(outgoing, comment) &&
          isSameBody(comment.tiptap_body, outgoing),
      );
}

export function useSendComment() {
  const communityId = useCommunityId();
  const find = useFindSentComment();
  return ({ outgoing, ...place }: CommentPlace & { outgoing: Outgoing }) => {
    const { postId, commentId } = place;
    const url = commentId
      ? getReplyACommentUrlWithoutQueryParams({ communityId, commentId })
      : getCommentAPostUrlWithoutQueryParams({ communityId, postId });
    const { text, files } = outgoing;
    const body = getRequestBody({ plainTextBody: text, sgids: getSignedIds(files) });
    const failure = 'errors.unableToCreateComment';
    return sendOnce(outgoing, { url, body, failure }, find(place));
  };
}
