import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { getCommentUrl } from '@/api/urls/comments';
import type { Comment } from '@/data/posts/records';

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
  const { data, isLoading, refetch, isRefetching, isError, error } = useQuery(
    ['get-comment', communityId, postId, commentId],
    ({ signal }) =>
      fetchRequest<Comment>(
        getCommentUrl({ communityId, postId: postId ?? 0, commentId }),
        { signal },
        true,
      ),
    { enabled: Boolean(communityId && postId), retry: 2, onSuccess },
  );
  return { comment: data, isLoading, refetch, isRefetching, isError, error };
}
