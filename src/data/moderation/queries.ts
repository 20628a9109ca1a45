import { hasNoAnswer } from '@/api/query/noAnswer';
import { getFlaggedContentsUrl } from '@/api/urls/moderation';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { FlaggedContent } from './records';

/** The open reports on a post or on a comment. */
export function useGetFlaggedContents({
  postId,
  commentId,
}: { postId?: number; commentId?: number } = {}) {
  const { data, isLoading, refetch, isRefetching, isError, error } = useCommunityQuery<{
    records?: FlaggedContent[];
  }>(
    ['get-flagged-contents', commentId, postId],
    (communityId) => getFlaggedContentsUrl({ communityId, postId, commentId }),
    { enabled: Boolean(postId || commentId) },
  );
  const flaggedContents = Array.isArray(data?.records) ? data.records : [];
  const hasFailed = hasNoAnswer({ data, isError });
  return { flaggedContents, isLoading, hasFailed, refetch, isRefetching, isError, error };
}
