import { useGetSpaceBySlugUrl } from '@/api/queries/useGetSpaceBySlugUrl';
import { addBreadcrumb, captureException } from '@/app/crashReporting';

import { useCommunityLinking } from './useCommunityLinking';
import { type Exit, useShowContentNotFound } from './useShowContentNotFound';

type Link = { spaceSlug: string; communitySlug: string };
type Failure = Exit & { category: string; message: string };

/** The space of a link, in the link's community, which becomes the current one. */
export function useLinkedSpace(
  { spaceSlug, communitySlug }: Link,
  { category, message, ...exit }: Failure,
) {
  const { communityId, isEntering } = useCommunityLinking(communitySlug);
  const showContentNotFound = useShowContentNotFound(exit);

  const { space, isLoading } = useGetSpaceBySlugUrl({
    communityId,
    spaceSlug,
    onError(error) {
      addBreadcrumb({ category, message, level: 'error', data: { communityId, spaceSlug } });
      captureException(error);
      showContentNotFound();
    },
  });

  return { space, isLoading: isLoading || isEntering, communityId };
}
