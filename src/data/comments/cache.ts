import { addRecord, removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers, type Undo } from '@/api/query/earlyChanges';
import { withoutRepeats } from '@/api/query/paging';
import { patchRecord } from '@/api/query/patchRecord';
import { PROFILE_KEY } from '@/data/members/keys';
import { updatePostEverywhere } from '@/data/posts/cache';
import { POST_KEY } from '@/data/posts/keys';

import { COMMENT_KEY, COMMENTS_KEY, REPLIES_KEY, MEMBER_COMMENTS_KEY } from './keys';
import type { Comment } from './records';

/**
 * The key of the replies that the member has written below a post's comments. A comment's own
 * record holds only its first replies, so the next answer would leave the new ones out.
 */
export const getOwnRepliesKey = (communityId: number, postId: number) => [
  'own-replies',
  communityId,
  postId,
];

/**
 * The keys of all entries that may hold comments of the post: its thread, single comments, pages of
 * replies, and the lists of what a member has written.
 */
const getKeys = (communityId: number, postId: number) => [
  getOwnRepliesKey(communityId, postId),
  ...[COMMENTS_KEY, COMMENT_KEY, REPLIES_KEY].map((name) => [name, communityId, postId]),
  [MEMBER_COMMENTS_KEY, communityId],
];

const inReplies = { within: 'replies' };

/** Fetches the comments again wherever they show. */
export const refetchComments = (communityId: number, postId: number) =>
  Promise.all(getKeys(communityId, postId).map((key) => apiClient.refetchQueries(key)));

/** Refetches the discussion after the member has written in it: others may have, too. */
export function refreshDiscussion(communityId: number, postId: number) {
  apiClient.refreshInSight([POST_KEY, communityId, postId]);
  apiClient.refreshInSight([COMMENTS_KEY, communityId, postId]);
}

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

/** The functions below run after the server has made the change. */

export const showNewComment = (communityId: number, postId: number, comment: Comment) =>
  keepThroughOlderAnswers([addRecord([[COMMENTS_KEY, communityId, postId]], comment)]);

/** Also one that stands on a page of replies that nobody has asked for. */
export const showOwnReply = (
  communityId: number,
  postId: number,
  commentId: number,
  reply: Comment,
) =>
  apiClient.setQueryData<Comment[]>(getOwnRepliesKey(communityId, postId), (others = []) =>
    withoutRepeats([...others, { ...reply, parent_comment_id: commentId }]),
  );

export function showNewReply(
  communityId: number,
  postId: number,
  commentId: number,
  reply: Comment,
) {
  showOwnReply(communityId, postId, commentId, reply);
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
}

type Forgotten = Pick<Comment, 'id' | 'parent_comment_id' | 'replies_count'>;

/** Takes a comment or a reply, and the replies to it, out of all that shows or counts it. */
export function forgetComment(
  communityId: number,
  postId: number,
  { id, parent_comment_id: parentId, replies_count }: Forgotten,
) {
  const keys = getKeys(communityId, postId);
  keepThroughOlderAnswers([
    removeRecord<Comment>(keys, id),
    removeRecord<Comment>(keys, id, inReplies),
  ]);
  if (parentId) {
    patchComment(communityId, postId, parentId, ({ replies_count: count }) => ({
      replies_count: Math.max(0, (count ?? 0) - 1),
    }));
  }
  void apiClient.invalidateQueries([PROFILE_KEY, communityId]);
  const removed = (replies_count ?? 0) + 1;
  updatePostEverywhere({ communityId, postId }, (post) => ({
    ...post,
    comment_count: Math.max(0, (post.comment_count ?? 0) - removed),
  }));
}
