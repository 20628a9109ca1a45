import { retryUpTo } from '@/api/query/retries';
import { getCommentsUrl, getCommentUrl } from '@/api/urls/comments';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { useCommunityList, useCommunityRecord } from '@/data/session/useCommunityQuery';

import type { Comment } from './records';

type Options = {
  /** As text: it is part of the key under which others patch the comment. */
  communityId: string;
  /** The comment waits until its post is known. */
  postId: number | undefined;
  commentId: number;
  onSuccess?: (comment: Comment) => void;
};

/** One comment; replies are found in the same way. */
export function useGetComment({ communityId, postId, commentId, onSuccess }: Options) {
  const { data, isLoading, refetch, isRefetching, isError, error } = useCommunityRecord<Comment>(
    ['get-comment', postId, commentId],
    (community) => getCommentUrl({ communityId: community, postId: postId ?? 0, commentId }),
    { communityId, enabled: Boolean(postId), retry: retryUpTo(2), onSuccess },
  );
  return { comment: data, isLoading, refetch, isRefetching, isError, error };
}

/** The comments of a post, without those of blocked members. */
export function useGetCommentsApi({
  communityId,
  postId,
}: {
  /** As text, as above. */
  communityId: string;
  postId: number;
}) {
  const { isCommentFromBlockedUser } = useBlockedUsersContext();
  const { records, ...list } = useCommunityList<Comment>(
    ['get-comments', postId],
    (community, pageParam) => getCommentsUrl({ communityId: community, postId, pageParam }),
    { communityId, enabled: Boolean(postId) },
  );
  return { comments: records.filter(isCommentFromBlockedUser), ...list };
}
