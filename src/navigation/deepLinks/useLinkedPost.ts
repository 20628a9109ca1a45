import { useEffect } from 'react';

import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useGetPostBySlugUrl } from '@/data/posts/queries';

import { useLinkedCommunity, useShowContentNotFound } from './linkScreens';

type PostName = { spaceSlug: string; postSlug: string };

const leaveTrace = (message: string) =>
  addBreadcrumb({ category: 'linking', message, level: 'info' });

/** The post of a link, in the link's community; the current community stays as it is. */
export function useLinkedPost(
  { spaceSlug, postSlug, communitySlug }: PostName & { communitySlug: string },
  content: 'post' | 'post comment',
) {
  const { communityId } = useLinkedCommunity(communitySlug);
  const { post, isLoading, retry } = useNamedPost({ communityId, spaceSlug, postSlug });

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
    retry,
    communityId: String(communityId || ''),
  };
}

/**
 * The post that an address names, for a screen that leaves when there is none. When it could not be
 * asked for, `retry` does so again.
 */
export function useNamedPost({
  communityId,
  spaceSlug,
  postSlug,
}: PostName & { communityId: number }) {
  const { post, isLoading, isUnreachable, refetch } = useGetPostBySlugUrl({
    communityId,
    postSlug,
    spaceSlug,
    enabled: Boolean(postSlug && spaceSlug),
    onError(error) {
      addBreadcrumb({
        category: 'Post Linking',
        message: 'Post not found',
        level: 'error',
        data: { communityId, postSlug, spaceSlug },
      });
      captureException(error);
    },
  });
  useShowContentNotFound(!isLoading && !post?.id && !isUnreachable);
  return { post, isLoading, retry: isUnreachable ? () => void refetch() : undefined };
}
