import { useRef } from 'react';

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
import { takeAlong } from '@/data/writing/moveWords';
import { getCommentPlace } from '@/data/writing/places';
import type { Outgoing } from '@/data/writing/records';
import { changeDraft, useDraft } from '@/data/writing/store';
import { useHasWords } from '@/data/writing/useHasWords';
import { isSending } from '@/data/writing/written';
import type { EditorHandle } from '@/richText/composer/editorTypes';

import { beginReply } from './beginReply';
import { getThreadRows } from './threadRows';
import { useCommentDeletion } from './useCommentDeletion';
import { useCommentOptions } from './useCommentOptions';
import { useScrollToRow } from './useScrollToRow';

type ThreadOptions = {
  /** Keeps what is being written. */
  draftKey: string;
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
  draftKey,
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

  const isReplying = useDraft(draftKey, ({ answers }) => Boolean(answers));
  const hasWords = useHasWords(draftKey);
  const findSent = useFindSentComment();
  const editorRef = useRef<EditorHandle>(null);

  const rows = getThreadRows(comments, getReplies);
  // Not looked up among the comments: they may still be loading, or hold it on a later page.
  const getAnsweredId = ({ answers }: Outgoing) => onlyCommentId ?? answers?.commentId;
  const { listRef, scrollTo, onListLayout } = useScrollToRow(rows, replyIdToScroll);

  // Most posts take comments: the composer is there before the post is.
  const canComment = post?.is_comments_enabled !== false && !post?.is_comments_closed;

  return {
    post,
    draftKey,
    canComment,
    hasWords,
    rows,
    listRef,
    onListLayout,
    editorRef,
    newestId: Math.max(0, ...rows.map((row) => ('comment' in row ? row.comment.id : 0))),
    findSent: (outgoing: Outgoing) =>
      findSent({ postId, commentId: getAnsweredId(outgoing) })(outgoing),
    isSending: useDraft(draftKey, isSending) ?? false,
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
      // Who has begun on the comment's own screen goes on here.
      void takeAlong(getCommentPlace(communityId, postId, commentId), draftKey).then(() =>
        changeDraft(draftKey, beginReply(target)),
      );
      editorRef.current?.focusContentEditor();
      scrollTo(comment.id, 0);
    },

    async send(outgoing: Outgoing) {
      const commentId = getAnsweredId(outgoing);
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
