import { getPostBySlugUrl } from '@/api/urls/posts';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { Post } from './records';

type Options = {
  communityId: number;
  postSlug: string;
  spaceSlug: string;
  enabled?: boolean;
  onError?: (error: Error) => void;
};

/** The post that an address names. */
export function useGetPostBySlugUrl({ postSlug, spaceSlug, ...options }: Options) {
  const { data, isLoading } = useCommunityQuery<Post>(
    ['get-post-by-slug', postSlug, spaceSlug],
    (communityId) => getPostBySlugUrl({ communityId, postSlug, spaceSlug }),
    options,
  );
  return { post: data, isLoading };
}
