import { removeRecord } from '@/api/query/addAndRemoveRecord';
import type { Undo } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import type { Comment } from '@/data/posts/records';

/**
 * A comment stands in the thread of its post and, opened by itself, in an entry of its own. A reply
 * stands in the same entries, inside its comment, and in the pages of replies under the thread's key.
 */
const getKeys = (communityId: number, postId: number) => [
  ['get-comments', String(communityId), postId],
  ['get-comment', String(communityId), postId],
];

type Which = Comment['id'] | ((comment: Comment) => boolean);

/** Changes a comment or a reply wherever it shows. */
export const patchComment = (
  communityId: number,
  postId: number,
  which: Which,
  getFields: (comment: Comment) => Partial<Comment>,
): Undo[] => {
  const keys = getKeys(communityId, postId);
  return [
    patchRecord<Comment>(keys, which, getFields),
    patchRecord<Comment>(keys, which, getFields, { within: 'replies' }),
  ];
};

export const removeComment = (communityId: number, postId: number, id: Comment['id']): Undo[] => {
  const keys = getKeys(communityId, postId);
  return [removeRecord<Comment>(keys, id), removeRecord<Comment>(keys, id, { within: 'replies' })];
};
