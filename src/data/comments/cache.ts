import { addRecord, removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers, type Undo } from '@/api/query/earlyChanges';
import { withoutRepeats } from '@/api/query/paging';
import { patchRecord } from '@/api/query/patchRecord';
import type { Comment } from '@/data/posts/records';

/**
 * Where the comments of a post stand: in its thread, in entries of their own when they were opened by
 * themselves, and their replies inside them and in pages.
 */
const getKeys = (communityId: number, postId: number) =>
  ['get-comments', 'get-comment', 'get-replies'].map((name) => [name, String(communityId), postId]);

const inReplies = { within: 'replies' };

/** Fetches the comments again wherever they show. */
export const refetchComments = (communityId: number, postId: number) =>
  Promise.all(getKeys(communityId, postId).map((key) => apiClient.refetchQueries(key)));

type Which = Comment['id'] | ((comment: Comment) => boolean);

/** Changes comments or replies wherever they show. */
export function patchComment(
  communityId: number,
  postId: number,
  which: Which,
  getFields: (comment: Comment) => Partial<Comment>,
): Undo[] {
  const keys = getKeys(communityId, postId);
  return [
    patchRecord<Comment>(keys, which, getFields),
    patchRecord<Comment>(keys, which, getFields, inReplies),
  ];
}

/** The functions below follow what the server has done. */

export const showNewComment = (communityId: number, postId: number, comment: Comment) =>
  keepThroughOlderAnswers([addRecord([['get-comments', String(communityId), postId]], comment)]);

export const showNewReply = (
  communityId: number,
  postId: number,
  commentId: number,
  reply: Comment,
) =>
  keepThroughOlderAnswers(
    patchComment(communityId, postId, commentId, ({ replies, replies_count = 0 }) =>
      replies?.some(({ id }) => id === reply.id)
        ? {}
        : {
            replies: withoutRepeats([...(replies ?? []), reply]),
            replies_count: replies_count + 1,
          },
    ),
  );

export function hideComment(communityId: number, postId: number, id: number) {
  const keys = getKeys(communityId, postId);
  keepThroughOlderAnswers([
    removeRecord<Comment>(keys, id),
    removeRecord<Comment>(keys, id, inReplies),
  ]);
}
