import { useEffect, useEffectEvent } from 'react';

import { addBreadcrumb, captureException } from '@/app/crashReporting';
import { useGetPostBySlugUrl } from '@/screens/posts/useGetPostBySlugUrl';

import { useLinkedCommunity } from './useLinkedCommunity';
import { useShowContentNotFound } from './useShowContentNotFound';

type Link = { spaceSlug: string; postSlug: string; communitySlug: string };

/** The post of a link, in the link's community; the current community stays as it is. */
export function useLinkedPost(
  { spaceSlug, postSlug, communitySlug }: Link,
  content: 'post' | 'post comment',
) {
  const { communityId, isOtherCommunity } = useLinkedCommunity(communitySlug);
  const showContentNotFound = useShowContentNotFound();

  const { post, isLoading } = useGetPostBySlugUrl({
    communityId,
    postSlug,
    spaceSlug,
    enabled: Boolean(communityId && postSlug && spaceSlug),
    onError(error) {
      addBreadcrumb({
        category: 'Post Linking',
        message: 'Post not found',
        level: 'error',
        data: { communityId, postSlug, spaceSlug },
      });
      captureException(error);
      showContentNotFound();
    },
  });

  const leaveTrace = useEffectEvent((message: string) =>
    addBreadcrumb({ category: 'linking', message, level: 'info' }),
  );
  useEffect(() => leaveTrace('post loop1'), []);
  useEffect(() => {
    if (isLoading) return;
    leaveTrace(
      `load ${content} info, communityId: ${communityId}, postSlug: ${postSlug}, spaceSlug: ${spaceSlug}`,
    );
  }, [isLoading, content, communityId, postSlug, spaceSlug]);

  return {
    post,
    isLoading,
    /** What the post's own screens need to know. */
    origin: { communityId: String(communityId || ''), hasToChangeCommunity: isOtherCommunity },
  };
}
