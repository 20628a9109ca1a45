import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { getPostBySlugUrl } from '@/api/urls/posts';

import type { Post } from './records';

type Options = {
  communityId: number;
  postSlug: string;
  spaceSlug: string;
  enabled?: boolean;
  onError?: (error: Error) => void;
};

/** The post that an address names. */
export function useGetPostBySlugUrl({
  communityId,
  postSlug,
  spaceSlug,
  enabled = true,
  onError,
}: Options) {
  const { data, isLoading } = useQuery(
    ['get-post-by-slug', communityId, postSlug, spaceSlug],
    ({ signal }) =>
      fetchRequest<Post>(getPostBySlugUrl({ communityId, postSlug, spaceSlug }), { signal }, true),
    { enabled: enabled && communityId !== 0, onError },
  );
  return { post: data, isLoading };
}
