import { asList } from '@/api/query/asList';
import { hasNoAnswer } from '@/api/query/noAnswer';
import { getFlaggedContentsUrl } from '@/api/urls/moderation';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import { type Reported, removeFlag } from './cache';
import type { FlaggedContent } from './records';

/** The open reports on a post or on a comment. When there are none left, the flag is removed. */
export function useGetFlaggedContents({ post, comment }: Reported) {
  const communityId = useCommunityId();
  const postId = post?.id;
  const commentId = comment?.id;
  const { data, isLoading, refetch, isRefetching, isError, error } = useCommunityQuery<{
    records?: FlaggedContent[];
  }>(
    ['get-flagged-contents', commentId, postId],
    () => getFlaggedContentsUrl({ communityId, postId, commentId }),
    {
      enabled: Boolean(postId || commentId),
      // Where nothing is reported the list may be missing.
      isAnswer: ({ records = [] }) => Array.isArray(records),
      onSuccess(answer) {
        if (asList(answer?.records).length === 0) removeFlag(communityId, { post, comment });
      },
    },
  );
  const flaggedContents = asList(data?.records);
  const hasFailed = hasNoAnswer({ data, isError });
  return { flaggedContents, isLoading, hasFailed, refetch, isRefetching, isError, error };
}
