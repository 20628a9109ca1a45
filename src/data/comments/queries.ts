import { getCommentUrl } from '@/api/urls/comments';
import type { Comment } from '@/data/posts/records';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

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
  const { data, isLoading, refetch, isRefetching, isError, error } = useCommunityQuery<Comment>(
    ['get-comment', postId, commentId],
    (community) => getCommentUrl({ communityId: community, postId: postId ?? 0, commentId }),
    { communityId, enabled: Boolean(postId), retry: 2, onSuccess },
  );
  return { comment: data, isLoading, refetch, isRefetching, isError, error };
}
