import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import type { Undo } from '@/api/query/earlyChanges';
import type { PagedQueryData, PagedResponse } from '@/api/query/paging';
import { patchRecord } from '@/api/query/patchRecord';
import type { Comment } from '@/data/posts/records';

/** The pages of replies stand under the same key, followed by the comment's id and the page. */
export const getThreadKey = (communityId: number, postId: number) => [
  'get-comments',
  String(communityId),
  postId,
];

/** Opened by itself, a comment has an entry of its own. */
const getKeys = (communityId: number, postId: number) => [
  getThreadKey(communityId, postId),
  ['get-comment', String(communityId), postId],
];

type Which = Comment['id'] | ((comment: Comment) => boolean);

/** Changes comments or replies wherever they show. */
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

export const removeComment = (communityId: number, postId: number, id: number): void => {
  const keys = getKeys(communityId, postId);
  removeRecord<Comment>(keys, id);
  removeRecord<Comment>(keys, id, { within: 'replies' });
};

/** Puts a new comment at the head of its thread. */
export const addComment = (communityId: number, postId: number, comment: Comment) =>
  apiClient.setQueryData<PagedQueryData<PagedResponse<Comment>>>(
    getThreadKey(communityId, postId),
    (thread) => {
      const [first, ...others] = thread?.pages ?? [];
      if (!thread || !first) return thread;
      const records = [comment, ...(first.records ?? [])];
      return { ...thread, pages: [{ ...first, records }, ...others] };
    },
  );
