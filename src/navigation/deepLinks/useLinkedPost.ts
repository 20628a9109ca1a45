import { useEffect } from 'react';

import { addBreadcrumb } from '@/config/crashReporting/crashReporting';

import { useLinkedCommunity } from './useLinkedCommunity';
import { useNamedPost } from './useNamedPost';

type Link = { spaceSlug: string; postSlug: string; communitySlug: string };

const leaveTrace = (message: string) =>
  addBreadcrumb({ category: 'linking', message, level: 'info' });

/** The post of a link, in the link's community; the current community stays as it is. */
export function useLinkedPost(
  { spaceSlug, postSlug, communitySlug }: Link,
  content: 'post' | 'post comment',
) {
  const { communityId, isOtherCommunity } = useLinkedCommunity(communitySlug);
  const { post, isLoading } = useNamedPost({ communityId, spaceSlug, postSlug });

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
