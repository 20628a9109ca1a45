import { useEffect, useEffectEvent, useState } from 'react';

import { ask } from '@/api/ask';
import { fetchRequest } from '@/api/fetchRequest';
import { hasId, hasRecords } from '@/api/isAnswer';
import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';
import { flattenPages, withoutRepeats, type PagedResponse } from '@/api/query/paging';
import { useQueries } from '@/api/query/useQueries';
import { useQuery } from '@/api/query/useQuery';
import { NotFoundError } from '@/api/RefusedError';
import { getCommentUrl, getMoreRepliesUrl, PER_PAGE_REPLIES } from '@/api/urls/comments';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';

import { getOwnRepliesKey } from './cache';
import { REPLIES_KEY } from './keys';
import type { Comment } from './records';

type RepliesPage = { comment: Comment; pageParam: number };

const flatten = (answers: { data?: PagedResponse<Comment> }[]) =>
  flattenPages({ pages: answers.flatMap(({ data }) => data ?? []) });

/** One by one: they may stand on pages that nobody has asked for. */
async function fetchOwnReplies(communityId: number, postId: number): Promise<Comment[]> {
  const held = apiClient.getQueryData<Comment[]>(getOwnRepliesKey(communityId, postId)) ?? [];
  const replies = held.map((reply) =>
    ask<Comment>(getCommentUrl({ communityId, postId, commentId: reply.id }), hasId).then(
      (latest) => ({ ...reply, ...latest }),
      (error: unknown) => (error instanceof NotFoundError ? [] : reply),
    ),
  );
  return (await Promise.all(replies)).flat();
}

/**
 * The replies to the comments of a post, without those of blocked members. They come from the pages
 * that were asked for, the comment's own record, and what the member has just written.
 */
export function useReplies(
  communityId: number,
  comments: Comment[],
  {
    firstPages = 0,
    wantedId,
  }: {
    /** How many pages of each comment's replies are asked for from the start. */
    firstPages?: number;
    /** Of a reply to the only comment: pages are loaded until it is there. */
    wantedId?: number;
  } = {},
) {
  const { isCommentFromBlockedUser } = useBlockedUsersContext();
  const [pageCounts, setPageCounts] = useState<Record<number, number>>({});
  const countPages = ({ id }: Comment) => pageCounts[id] ?? firstPages;

  const pages = comments.flatMap((comment) =>
    Array.from({ length: countPages(comment) }, (_, index): RepliesPage => ({
      comment,
      pageParam: index + 1,
    })),
  );
  const answers = useQueries(
    pages.map(({ comment: { id: commentId, post_id }, pageParam }) => ({
      key: [REPLIES_KEY, communityId, post_id, commentId, pageParam],
      fetcher: ({ signal }) =>
        fetchRequest<PagedResponse<Comment>>(
          getMoreRepliesUrl({ communityId, commentId, pageParam }),
          { signal, isAnswer: hasRecords },
          true,
        ),
    })),
  );
  const postId = comments[0]?.post_id ?? 0;
  const own = useQuery(
    getOwnRepliesKey(communityId, postId),
    () => fetchOwnReplies(communityId, postId),
    { enabled: false },
  );
  const getPages = ({ id }: Comment) =>
    answers.filter((_answer, index) => pages[index]?.comment.id === id);

  const getMoreReplies = (comment: Comment) => {
    const last = getPages(comment).at(-1);
    // A page that failed, or that was the last one, may have more by now.
    if (last && !last.data?.has_next_page) return void last.refetch();
    // What came along with the comment may fill the first page.
    const shownPages = Math.floor(asList(comment.replies).length / PER_PAGE_REPLIES);
    const count = Math.max(countPages(comment), shownPages) + 1;
    setPageCounts({ ...pageCounts, [comment.id]: count });
  };

  const isFound = flatten(answers).some(({ id }) => id === wantedId);
  // A page that failed ends the search.
  const isSearching = Boolean(wantedId && !isFound && answers.at(-1)?.data?.has_next_page);
  const searchOn = useEffectEvent(() => comments[0] && getMoreReplies(comments[0]));
  useEffect(() => {
    if (isSearching) searchOn();
  }, [isSearching, answers.length]);

  return {
    getMoreReplies,
    refetchReplies: () => Promise.all([own, ...answers].map(({ refetch }) => refetch())),

    getReplies(comment: Comment) {
      const asked = getPages(comment);
      const loaded = withoutRepeats([
        ...flatten(asked),
        ...asList(comment.replies),
        ...asList(own.data).filter(({ parent_comment_id: parentId }) => parentId === comment.id),
      ]);
      return {
        replies: loaded.filter(isCommentFromBlockedUser),
        hasMore: (comment.replies_count ?? 0) > loaded.length,
        isLoading: asked.some(({ isLoading }) => isLoading),
      };
    },
  };
}
