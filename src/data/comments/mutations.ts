import { deleteRecord, isGone, tellsSuccess } from '@/api/deleteRecord';
import { fetchRequest } from '@/api/fetchRequest';
import { isUncertain } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { NotFoundError, RefusedError } from '@/api/RefusedError';
import { alertRefusal } from '@/api/sayRefusal';
import {
  getCommentLikeUrl,
  getDeleteCommentReplyUrl,
  getDeleteCommentUrl,
} from '@/api/urls/comments';
import { getPostUrl } from '@/api/urls/posts';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { HOME_KEY } from '@/data/home/keys';
import {
  useEngagementPoints,
  UserEngagementPointsPerAction,
} from '@/data/members/UserEngagementContext';
import { updatePostEverywhere } from '@/data/posts/cache';
import { POST_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import type { Outgoing } from '@/data/writing/records';
import { isEmpty } from '@/data/writing/written';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import {
  forgetComment,
  patchComment,
  refetchComments,
  refreshDiscussion,
  showNewComment,
  showNewReply,
} from './cache';
import { COMMENTS_KEY, REPLIES_KEY } from './keys';
import type { Comment } from './records';
import { type CommentPlace, useSendComment } from './useSendComment';

type WrittenComment = CommentPlace & {
  outgoing: Outgoing;
  /** Absent while it loads. */
  post?: Post;
};

/** Idempotent: a newer copy of the post may already count the comment. */
function countOneMore(communityId: number, { post, postId }: WrittenComment) {
  if (!post) return [];
  const count = (post.comment_count ?? 0) + 1;
  return updatePostEverywhere({ communityId, postId }, (copy) => ({
    ...copy,
    comment_count: Math.max(copy.comment_count ?? 0, count),
  }));
}

/**
 * After a refusal the post is fetched again, because it or the comment may have been deleted or closed:
 * a retry would not help. Says so when something is gone.
 */
async function meetRefusal(error: Error, communityId: number, written: WrittenComment) {
  const { postId, commentId } = written;
  if (!(error instanceof RefusedError)) return;
  void refetchComments(communityId, postId);
  void apiClient.refetchQueries([POST_KEY, communityId, postId]);
  if (!(error instanceof NotFoundError)) return;
  if (!commentId || (await isPostGone(communityId, written))) {
    return showAlert(t('post.postNotFound'), t('post.postNotFoundDescription'));
  }
  const description = `${t('post.commentNotFoundDescription')} ${t('post.replyIsKept')}`;
  showAlert(t('post.commentNotFound'), description);
}

/** A comment goes with its post, and then nothing can be kept there. */
async function isPostGone(communityId: number, { post, postId }: WrittenComment) {
  if (!post) return false;
  return isGone(getPostUrl({ communityId, spaceId: post.space.id, postId }));
}

/**
 * One after another: they stand in the order in which they were written, and of two equal ones each
 * knows its own record.
 */
const inOrder = ({ postId }: { postId: number }) => `write-comment-${postId}`;

export function useCommentAPostApi() {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const send = useSendComment();
  const { mutateAsync, isLoading } = useMutation(
    async (comment: Omit<WrittenComment, 'commentId'>) => {
      if (isEmpty(comment.outgoing)) throw new Error(t('errors.empty_comment'));
      return send(comment);
    },
    {
      scope: inOrder,
      optimistic: (comment) => countOneMore(communityId, comment),
      onSuccess(comment, { postId }) {
        showNewComment(communityId, postId, comment);
        refreshDiscussion(communityId, postId);
        void apiClient.refetchQueries([HOME_KEY, communityId]);
        addPoints(UserEngagementPointsPerAction.CreatingAComment);
      },
      refusal: false,
      onError(error, comment) {
        const message = `useCommentAPostApi, ${comment.outgoing.files.length} attachments`;
        addBreadcrumb({ category: 'comment a post', level: 'info', message });
        void meetRefusal(error, communityId, comment);
      },
    },
  );
  return { commentAPost: mutateAsync, isLoading };
}

export function useReplyACommentApi() {
  const communityId = useCommunityId();
  const send = useSendComment();
  const { mutateAsync, isLoading } = useMutation(
    (reply: WrittenComment & { commentId: number }) => send(reply),
    {
      scope: inOrder,
      optimistic: (comment) => countOneMore(communityId, comment),
      onSuccess(reply, { commentId, postId }) {
        showNewReply(communityId, postId, commentId, reply);
        refreshDiscussion(communityId, postId);
        void apiClient.refetchQueries([HOME_KEY, communityId]);
      },
      refusal: false,
      onError: (error, reply) => void meetRefusal(error, communityId, reply),
    },
  );
  return { replyAComment: mutateAsync, isLoading };
}

/** Optimistic update: likes a comment or a reply, or takes the like back if `comment.is_liked`. */
export function useCommentLikeMutation() {
  const communityId = useCommunityId();
  const addPoints = useEngagementPoints();
  const { mutateAsync, isLoading } = useMutation(
    ({ comment }: { comment: Comment }) =>
      fetchRequest(
        getCommentLikeUrl({ communityId, commentId: comment.id }),
        { method: comment.is_liked ? 'DELETE' : 'POST' },
        true,
      ),
    {
      scope: ({ comment }) => `like-comment-${comment.id}`,
      optimistic({ comment }) {
        const isLiked = !comment.is_liked;
        return patchComment(communityId, comment.post_id, comment.id, (copy) =>
          Boolean(copy.is_liked) === isLiked
            ? {}
            : {
                is_liked: isLiked,
                user_likes_count: Math.max(0, (copy.user_likes_count ?? 0) + (isLiked ? 1 : -1)),
              },
        );
      },
      onSuccess: () => addPoints(UserEngagementPointsPerAction.LikingAComment),
    },
  );
  return { likeComment: mutateAsync, isLoading };
}

function sayNotDeleted(error: Error, communityId: number, postId: number) {
  alertRefusal(error, 'errors.unableToDeleteComment');
  // The platform may have deleted it all the same.
  if (isUncertain(error)) void refetchComments(communityId, postId);
}

export function useDeleteCommentApi({ postId }: { postId: number }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ comment }: { comment: Comment }) =>
      deleteRecord(
        getDeleteCommentUrl({ communityId, postId, commentId: comment.id }),
        tellsSuccess,
      ),
    {
      onSuccess(_answer, { comment }) {
        forgetComment(communityId, postId, comment);
        // Others may have replied since the post was loaded.
        void apiClient.invalidateQueries([POST_KEY, communityId, postId]);
        // The first comment of each later page has moved to the page before.
        void apiClient.refetchQueries([COMMENTS_KEY, communityId, postId]);
      },
      onError: (error) => sayNotDeleted(error, communityId, postId),
    },
  );
  return { deleteComment: mutateAsync, isLoading };
}

export function useDeleteCommentReplyApi({ postId }: { postId: number }) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ commentId, replyId }: { commentId: number; replyId: number }) =>
      deleteRecord(getDeleteCommentReplyUrl({ communityId, commentId, replyId }), tellsSuccess),
    {
      onSuccess(_answer, { commentId, replyId }) {
        forgetComment(communityId, postId, { id: replyId, parent_comment_id: commentId });
        // The first reply of each later page has moved to the page before.
        void apiClient.refetchQueries([REPLIES_KEY, communityId, postId, commentId]);
      },
      onError: (error) => sayNotDeleted(error, communityId, postId),
    },
  );
  return { deleteCommentReply: mutateAsync, isLoading };
}
