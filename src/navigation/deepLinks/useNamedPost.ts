/*
 * Looks up a post by community and slugs and hands back the query's result as it is. A failed
 * request is reported and then starts the way out.
 */
import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useGetPostBySlugUrl } from '@/data/posts/queries';

import { useShowContentNotFound } from './useShowContentNotFound';

type PostName = { communityId: number; spaceSlug: string; postSlug: string };

/** The post that an address names, for a screen that leaves when there is none. */
export function useNamedPost({ communityId, spaceSlug, postSlug }: PostName) {
  const showContentNotFound = useShowContentNotFound();

  return useGetPostBySlugUrl({
    communityId,
    postSlug,
    spaceSlug,
    enabled: Boolean(postSlug && spaceSlug),
    onError(error) {
      // Goes before the capture, since a report carries the breadcrumbs left up to then.
      addBreadcrumb({
        category: 'Post Linking',
        message: 'Post not found',
        level: 'error',
        data: { communityId, postSlug, spaceSlug },
      });
      captureException(error);
      // Only marks the exit as due; the hook's own effect leaves.
      showContentNotFound();
    },
  });
}
