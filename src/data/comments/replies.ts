import { PER_PAGE_REPLIES } from '@/api/urls/comments';
import type { Comment } from '@/data/posts/records';

/** The page of replies to load next. */
export const getRepliesPageParam = ({
  commentsState,
  repliesCommentId,
}: {
  commentsState: Comment[] | null | undefined;
  repliesCommentId: number;
}): number => {
  const comment = commentsState?.find(({ id }) => id === repliesCommentId);
  const loaded = comment?.replies?.length ?? 0;
  return loaded > 0 ? Math.ceil((loaded + 1) / PER_PAGE_REPLIES) : 1;
};

/** Loaded replies need not fill whole pages, so a later page can bring some of them again. */
const appendNew = (loaded: Comment[], page: Comment[]) => {
  const ids = new Set(loaded.map(({ id }) => id));
  return [...loaded, ...page.filter(({ id }) => !ids.has(id))];
};

/** The first page takes the place of the comment's replies, later ones follow them. */
export const getCommentsWithUpdateReplies = ({
  comments,
  commentsState,
  pageParam,
  replies,
  repliesCommentId,
  shouldDecreaseCount = false,
}: {
  comments: Comment[];
  commentsState: Comment[] | null | undefined;
  pageParam: number;
  replies: Comment[];
  repliesCommentId: number;
  shouldDecreaseCount?: boolean;
}): Comment[] =>
  (commentsState ?? comments).map((comment) =>
    comment.id === repliesCommentId
      ? {
          ...comment,
          replies: pageParam > 1 ? appendNew(comment.replies ?? [], replies) : replies,
          ...(shouldDecreaseCount && { replies_count: (comment.replies_count ?? 0) - 1 }),
        }
      : comment,
  );
