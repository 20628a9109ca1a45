import { useEffect, useEffectEvent } from 'react';

import { useAnalyticsApi } from '@/data/analytics/useAnalyticsApi';
import type { Post } from '@/data/posts/records';

/** Counts a look at the post, once however often it is fetched. */
export function usePostView(post: Post | undefined) {
  const { trackPostView } = useAnalyticsApi();
  const postId = post?.id;
  const spaceId = post?.space?.id;

  const count = useEffectEvent(() => {
    if (postId && spaceId) trackPostView({ postId, spaceId });
  });
  useEffect(() => count(), [postId]);
}
