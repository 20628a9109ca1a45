import { useRef } from 'react';

import { showOwnReply } from '@/data/comments/cache';
import {
  useCommentAPostApi,
  useCommentLikeMutation,
  useReplyACommentApi,
} from '@/data/comments/mutations';
import type { Comment } from '@/data/comments/records';
import { useReplies } from '@/data/comments/useReplies';
import { useFindSentComment } from '@/data/comments/useSendComment';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { endReply } from '@/data/writing/changes';
import { getCommentPlace } from '@/data/writing/places';
import type { Outgoing } from '@/data/writing/records';
import { changeDraft, useDraft } from '@/data/writing/store';
import { isSending } from '@/data/writing/written';
import type { EditorHandle } from '@/richText/composer/editorTypes';

import { beginReply } from './beginReply';
import { getThreadRows } from './threadRows';
import { useCommentDeletion } from './useCommentDeletion';
import { useCommentOptions } from './useCommentOptions';
import { useHasReply } from './useHasReply';
import { useScrollToRow } from './useScrollToRow';

type ThreadOptions = {
  comments: Comment[];
  postId: number;
  /** Absent while it loads. */
  post: Post | undefined;
  /** Of a comment by itself: it shows more of its replies, and all that is written there answers it. */
  onlyCommentId?: number;
  /** The reply that the member has come for. */
  replyIdToScroll?: number;
  onCommentDeleted?: () => void;
};

/** Comments with their replies, what can be done with them, and what is being written. */
export function useCommentThread({
  comments,
  postId,
  post,
  onlyCommentId,
  replyIdToScroll,
  onCommentDeleted,
}: ThreadOptions) {
  const communityId = useCommunityId();
  const { currentCommunityMember: viewer } = useCommunityMemberContext();
  const { getReplies, getMoreReplies, refetchReplies } = useReplies(communityId, comments, {
    firstPages: onlyCommentId ? 1 : 0,
    wantedId: replyIdToScroll,
  });
  const { commentAPost } = useCommentAPostApi();
  const { replyAComment } = useReplyACommentApi();
  const { likeComment } = useCommentLikeMutation();
  const onDelete = useCommentDeletion({ postId, onCommentDeleted });
  const openOptions = useCommentOptions({ postId, onDelete });

  // What wasn't sent from a comment's own screen waits below the post, too.
  const outboxKey = getCommentPlace(communityId, postId);
  const draftKey = getCommentPlace(communityId, postId, onlyCommentId);
  const isReplying = useDraft(draftKey, ({ answers }) => Boolean(answers));
  const hasWords = useHasReply(postId, onlyCommentId);
  const findSent = useFindSentComment();
  const editorRef = useRef<EditorHandle>(null);

  const rows = getThreadRows(comments, getReplies);
  const { listRef, scrollTo, onListLayout } = useScrollToRow(rows, replyIdToScroll);

  // Most posts take comments: the composer is there before the post is.
  const canComment = post?.is_comments_enabled !== false && !post?.is_comments_closed;

  return {
    post,
    draftKey,
    outboxKey,
    answers: onlyCommentId
      ? { commentId: onlyCommentId, name: comments[0]?.author?.name }
      : undefined,
    canComment,
    hasWords,
    rows,
    listRef,
    onListLayout,
    editorRef,
    newestId: Math.max(0, ...rows.map((row) => ('comment' in row ? row.comment.id : 0))),
    async findSent(outgoing: Outgoing) {
      const commentId = outgoing.answers?.commentId;
      const found = await findSent({ postId, commentId })(outgoing);
      if (found && commentId) showOwnReply(communityId, postId, commentId, found);
      return found;
    },
    isSending: useDraft(outboxKey, isSending) ?? false,
    isReplying: !onlyCommentId && isReplying,
    getMoreReplies,
    refetchReplies,
    openOptions,

    // The mutation takes a refused like back, and says so.
    likeComment: (comment: Comment) => void likeComment({ comment }).catch(() => {}),

    startComment() {
      changeDraft(draftKey, endReply);
      editorRef.current?.focusContentEditor();
    },

    /** An answer to a reply goes below the same comment, and names whom it answers. */
    startReply(comment: Comment, parentId?: number) {
      const { author } = comment;
      const commentId = parentId ?? comment.id;
      const target = { commentId, author, isOwn: author?.community_member_id === viewer?.id };
      changeDraft(draftKey, beginReply(target));
      editorRef.current?.focusContentEditor();
      scrollTo(comment.id, 0);
    },

    async send(outgoing: Outgoing) {
      const commentId = outgoing.answers?.commentId;
      const text = { post, postId, outgoing };
      const written = await (commentId
        ? replyAComment({ ...text, commentId })
        : commentAPost(text));
      scrollTo(written.id);
      return written;
    },
  };
}

export type CommentThread = ReturnType<typeof useCommentThread>;
