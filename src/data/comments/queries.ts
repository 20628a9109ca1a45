import { retryUpTo } from '@/api/query/retries';
import { getCommentsUrl, getCommentUrl } from '@/api/urls/comments';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { useCommunityList, useCommunityRecord } from '@/data/session/useCommunityQuery';

import { COMMENT_KEY, COMMENTS_KEY } from './keys';
import type { Comment } from './records';

type Options = {
  /** By default the current one. */
  communityId?: number;
  /** The comment waits until its post is known. */
  postId: number | undefined;
  commentId: number;
  onSuccess?: (comment: Comment) => void;
};

/** One comment; replies are found in the same way. */
export function useGetComment({ communityId, postId, commentId, onSuccess }: Options) {
  const { data, isLoading, refetch, isRefetching, isError, error } = useCommunityRecord<Comment>(
    [COMMENT_KEY, postId, commentId],
    (community) => getCommentUrl({ communityId: community, postId: postId ?? 0, commentId }),
    { communityId, enabled: Boolean(postId), retry: retryUpTo(2), onSuccess },
  );
  return { comment: data, isLoading, refetch, isRefetching, isError, error };
}

/** The comments of a post, without those of blocked members. */
export function useGetCommentsApi({ postId }: { postId: number }) {
  const { isCommentFromBlockedUser } = useBlockedUsersContext();
  const { records, ...list } = useCommunityList<Comment>(
    [COMMENTS_KEY, postId],
    (communityId, pageParam) => getCommentsUrl({ communityId, postId, pageParam }),
    { enabled: Boolean(postId) },
  );
  return { comments: records.filter(isCommentFromBlockedUser), ...list };
}
