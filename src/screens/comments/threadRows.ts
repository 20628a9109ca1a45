import type { Comment } from '@/data/comments/records';

/** Replies are rows of their own: however many there are, only those on the screen are drawn. */
export type ThreadRow =
  | { type: 'comment'; id: string; comment: Comment }
  | { type: 'reply'; id: string; comment: Comment; parent: Comment }
  | { type: 'more'; id: string; parent: Comment; isLoading: boolean };

type LoadedReplies = { replies: Comment[]; hasMore: boolean; isLoading: boolean };

export const getThreadRows = (
  comments: Comment[],
  getReplies: (comment: Comment) => LoadedReplies,
): ThreadRow[] =>
  comments.flatMap((comment) => {
    const { replies, hasMore, isLoading } = getReplies(comment);
    const rows: ThreadRow[] = [{ type: 'comment', id: `${comment.id}`, comment }];
    for (const reply of replies) {
      rows.push({ type: 'reply', id: `${reply.id}`, comment: reply, parent: comment });
    }
    if (isLoading || hasMore) {
      rows.push({ type: 'more', id: `more-${comment.id}`, parent: comment, isLoading });
    }
    return rows;
  });
