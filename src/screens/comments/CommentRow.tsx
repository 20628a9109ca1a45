import { memo, type RefObject } from 'react';

import type { Comment } from '@/data/comments/records';

import { CommentCard } from './CommentCard';
import { ReplyCard } from './ReplyCard';
import type { CommentThread } from './useCommentThread';

type CommentRowProps = {
  comment: Comment;
  /** Set on replies: the comment that they stand below. */
  parentId?: number;
  /** A ref to the latest thread. As a plain prop it would draw every row again with each change. */
  thread: RefObject<Pick<CommentThread, 'likeComment' | 'startReply' | 'openOptions'>>;
  canReply: boolean;
  shouldHighlight: boolean;
};

/** Memoised: drawn again only when its own record changes. */
export const CommentRow = memo(function CommentRow({
  comment,
  parentId,
  thread,
  canReply,
  shouldHighlight,
}: CommentRowProps) {
  const actions = {
    onLike: () => thread.current.likeComment(comment),
    onReply: canReply ? () => thread.current.startReply(comment, parentId) : undefined,
    onPressOptions: () => thread.current.openOptions(comment),
  };
  return parentId ? (
    <ReplyCard {...actions} reply={comment} shouldHighlight={shouldHighlight} />
  ) : (
    <CommentCard {...actions} comment={comment} />
  );
});
