import { createOnce, inList } from '@/api/createOnce';
import {
  getCommentAPostUrlWithoutQueryParams,
  getReplyACommentUrlWithoutQueryParams,
} from '@/api/urls/comments';
import { getCommentsByMemberId } from '@/api/urls/members';
import type { Post } from '@/data/posts/records';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { isSameBody } from '@/data/richText/plainText';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { getRequestBody, type CommentText } from './getRequestBody';
import type { Comment } from './records';

export type WrittenComment = CommentText & {
  post: Post;
  /** What it replies to. */
  commentId?: number;
};

/** `commentId` is what a reply answers. */
export const getNewCommentUrl = (
  communityId: number,
  postId: number,
  commentId: number | null | undefined,
) =>
  commentId
    ? getReplyACommentUrlWithoutQueryParams({ communityId, commentId })
    : getCommentAPostUrlWithoutQueryParams({ communityId, postId });

export function useSendComment() {
  const communityId = useCommunityId();
  const { currentCommunityMember: member } = useCommunityMemberContext();
  const ownComments = { communityId, memberId: member?.id ?? 0, pageParam: 1 };

  return ({ post, commentId, ...text }: WrittenComment) =>
    createOnce<Comment>(
      { url: getNewCommentUrl(communityId, post.id, commentId), body: getRequestBody(text) },
      inList(
        getCommentsByMemberId(ownComments),
        ({ post_id, parent_comment_id, tiptap_body }) =>
          post_id === post.id &&
          Boolean(parent_comment_id) === Boolean(commentId) &&
          isSameBody(tiptap_body, convertHtmlToTipTapContent(text.plainTextBody), text.sgids),
      ),
    );
}
