import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import type { PagedResponse } from '@/api/query/paging';
import { useMutation } from '@/api/query/useMutation';
import {
  getCommentAPostUrlWithoutQueryParams,
  getCommentLikeUrl,
  getDeleteCommentReplyUrl,
  getDeleteCommentUrl,
  getMoreRepliesUrl,
  getReplyACommentUrlWithoutQueryParams,
} from '@/api/urls/comments';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import { updatePostEverywhere, type FeedPlace } from '@/data/posts/cache';
import type { Comment, Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { t } from '@/i18n/translate';

import { getRequestBody, type CommentText } from './getRequestBody';

/** One more comment than the member saw; a newer copy of the post may count it already. */
const countOneMore = ({ comment_count = 0 }: Post) => {
  const count = comment_count + 1;
  return (copy: Post): Post => ({
    ...copy,
    comment_count: Math.max(copy.comment_count ?? 0, count),
  });
};

const countFewer = (removed: number) => (copy: Post) => ({
  ...copy,
  comment_count: Math.max(0, (copy.comment_count ?? 0) - removed),
});

export function useCommentAPostApi(feed: FeedPlace) {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    async ({ post, ...text }: CommentText & { post: Post }) => {
      if (!text.plainTextBody && text.sgids.length === 0)
        throw new Error(t('errors.empty_comment'));
      return fetchRequest<Comment>(
        getCommentAPostUrlWithoutQueryParams({ communityId, postId: post.id }),
        { method: 'POST', body: getRequestBody(text) },
        true,
      );
    },
    {
      optimistic: ({ post }) =>
        updatePostEverywhere(
          { ...feed, communityId, postId: post.id, spaceId: post.space.id },
          countOneMore(post),
        ),
      onSuccess() {
        void apiClient.refetchQueries(['get-home', communityId]);
        addPoints(UserEngagementPointsPerAction.CreatingAComment);
      },
      onError(_error, { sgids }) {
        const message = `useCommentAPostApi, ${sgids.length} attachments`;
        addBreadcrumb({ category: 'comment a post', level: 'info', message });
      },
    },
  );
  return { commentAPost: mutateAsync, isLoading };
}

export function useReplyACommentApi(feed: FeedPlace = {}) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ commentId, ...text }: CommentText & { commentId: number; post: Post }) =>
      fetchRequest<Comment>(
        getReplyACommentUrlWithoutQueryParams({ communityId, commentId }),
        { method: 'POST', body: getRequestBody(text) },
        true,
      ),
    {
      optimistic: ({ post }) =>
        updatePostEverywhere(
          { ...feed, communityId, postId: post.id, spaceId: post.space.id },
          countOneMore(post),
        ),
    },
  );
  return { replyAComment: mutateAsync, isLoading };
}

/** `comment` as it was before the tap. */
export function useCommentLikeMutation() {
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    ({ communityId, comment }: { communityId: number | string; comment: Comment }) =>
      fetchRequest(
        getCommentLikeUrl({ communityId, commentId: comment.id }),
        { method: comment.is_liked ? 'DELETE' : 'POST' },
        true,
      ),
    {
      scope: ({ comment }) => `like-comment-${comment.id}`,
      onSuccess: () => addPoints(UserEngagementPointsPerAction.LikingAComment),
    },
  );
  return { likeComment: mutateAsync, isLoading };
}

type RepliesPage = { commentId: number; communityId: number | string; pageParam: number };

/** Further replies of a comment, asked for one page at a time. */
export function useGetRepliesApi() {
  const { mutateAsync, isLoading } = useMutation((page: RepliesPage) =>
    fetchRequest<PagedResponse<Comment>>(getMoreRepliesUrl(page), {}, true),
  );
  return { getReplies: mutateAsync, isLoading };
}

type Deletion = { success?: boolean };
type OfPost = FeedPlace & { postId: number; spaceId: number };

/** For this one and the next the caller reads `success`: a refusal may come as an answer. */
export function useDeleteCommentApi(post: OfPost) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ comment }: { comment: Pick<Comment, 'id' | 'replies_count'> }) =>
      fetchRequest<Deletion>(
        getDeleteCommentUrl({ communityId, postId: post.postId, commentId: comment.id }),
        { method: 'DELETE' },
        true,
      ),
    {
      onSuccess({ success }, { comment }) {
        if (!success) return;
        updatePostEverywhere(
          { ...post, communityId },
          countFewer((comment.replies_count ?? 0) + 1),
        );
      },
    },
  );
  return { deleteComment: mutateAsync, isLoading };
}

export function useDeleteCommentReplyApi(post: OfPost) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    (reply: { commentId: number; replyId: number }) =>
      fetchRequest<Deletion>(
        getDeleteCommentReplyUrl({ ...reply, communityId }),
        { method: 'DELETE' },
        true,
      ),
    {
      onSuccess({ success }) {
        if (success) updatePostEverywhere({ ...post, communityId }, countFewer(1));
      },
    },
  );
  return { deleteCommentReply: mutateAsync, isLoading };
}
