import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useGetSpaceBySlugUrl } from '@/data/spaces/queries';
import { useEnterSpace } from '@/data/spaces/useEnterSpace';

import { useCommunityLinking, useShowContentNotFound } from './linkScreens';

type Link = { spaceSlug: string; communitySlug: string };
type Failure = { category: string; message: string; delay?: number };

/**
 * The space of a link, in the link's community, which becomes the current one. When it could not be
 * asked for, `retry` does so again.
 */
export function useLinkedSpace(
  { spaceSlug, communitySlug }: Link,
  { category, message, delay }: Failure,
) {
  const { communityId, isEntering } = useCommunityLinking(communitySlug);

  const { space, isLoading, isUnreachable, refetch } = useGetSpaceBySlugUrl({
    communityId,
    spaceSlug,
    onError(error) {
      addBreadcrumb({ category, message, level: 'error', data: { communityId, spaceSlug } });
      captureException(error);
    },
  });
  // Its own screen goes on from there.
  useEnterSpace(space?.id ? undefined : null);
  useShowContentNotFound(!isLoading && !space?.id && !isUnreachable, delay);

  return {
    space,
    isLoading: isLoading || isEntering,
    retry: isUnreachable ? () => void refetch() : undefined,
    communityId,
  };
}
