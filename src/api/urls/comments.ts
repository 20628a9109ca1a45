/*
 * Builds the addresses of comments, their likes and their replies. Top-level comments are reached
 * through their post, while likes and replies hang directly on the comment's id and need no post.
 * The paged lists add a query, and the functions for writing reuse the same paths without one.
 */
import {
  route,
  withQuery,
  type Id,
  type InCommunity,
  type Paged,
  type PagedFromFirst,
} from './build';

/**
 * Replies come in smaller pages than the 20 of the comments. `getMoreRepliesUrl` sends this as
 * `per_page`, so code that counts pages of replies must use the same number.
 */
export const PER_PAGE_REPLIES = 10;

type OfPost = InCommunity & { postId: Id };
type OfComment = InCommunity & { commentId: Id };

export const getCommentsUrl = ({ communityId, postId, pageParam }: Paged & OfPost) =>
  withQuery(route`/v1/community/${communityId}/posts/${postId}/comments`, {
    page: pageParam,
    per_page: 20,
  });

export const getCommentUrl = ({ communityId, postId, commentId }: OfPost & OfComment) =>
  route`/v1/community/${communityId}/posts/${postId}/comments/${commentId}`;

export const getCommentAPostUrlWithoutQueryParams = ({ communityId, postId }: OfPost) =>
  route`/v1/community/${communityId}/posts/${postId}/comments`;

/**
 * Deleting goes to the address that reads the comment; the request's method makes the difference.
 */
export const getDeleteCommentUrl = getCommentUrl;

export const getCommentLikeUrl = ({
  communityId,
  commentId,
  pageParam = 1,
}: PagedFromFirst & OfComment) =>
  withQuery(route`/v1/community/${communityId}/comments/${commentId}/user_likes`, {
    per_page: 20,
    page: pageParam,
  });

export const getMoreRepliesUrl = ({ communityId, commentId, pageParam }: Paged & OfComment) =>
  withQuery(route`/v1/community/${communityId}/comments/${commentId}/replies`, {
    per_page: PER_PAGE_REPLIES,
    page: pageParam,
  });

export const getReplyACommentUrlWithoutQueryParams = ({ communityId, commentId }: OfComment) =>
  route`/v1/community/${communityId}/comments/${commentId}/replies`;

/**
 * Takes both ids: `commentId` is the comment answered, `replyId` the reply itself.
 */
export const getDeleteCommentReplyUrl = ({
  communityId,
  commentId,
  replyId,
}: OfComment & { replyId: Id }) =>
  route`/v1/community/${communityId}/comments/${commentId}/replies/${replyId}`;
