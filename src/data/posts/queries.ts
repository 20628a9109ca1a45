import { eachMinuteInSight } from '@/api/query/inSight';
import { isUnreachable } from '@/api/query/noAnswer';
import { queryClient } from '@/api/query/queryClient';
import { retryUpTo } from '@/api/query/retries';
import type { RefetchOptions } from '@/api/query/useQuery';
import { NotFoundError } from '@/api/RefusedError';
import { getPostBySlugUrl, getPostUrl } from '@/api/urls/posts';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityRecord } from '@/data/session/useCommunityQuery';

import { forgetPost, updateCards } from './cache';
import { findCachedPost } from './findCachedPost';
import { POST_KEY, POST_BY_SLUG_KEY } from './keys';
import type { Post } from './records';

type PostOptions = {
  /** Notifications bring ids as text. */
  postId: number | string;
  spaceId: number | string | undefined;
  /** The current community's when absent. */
  communityId?: number;
  /** For who looks at a page that may change the post. */
  watch?: RefetchOptions;
  onSuccess?: (post: Post) => void;
};

/** Whether the platform has still to tell the address of an event's live stream. */
function awaitsStream({ event_setting_attributes: settings }: Partial<Post> = {}) {
  const isStream = settings?.location_type === 'live_stream' && !settings.virtual_location_url;
  return isStream && Date.parse(settings.ends_at) > Date.now();
}

/** One post in full. Until it has loaded, the copy from a feed shows. */
export function useGetPostApi({ communityId: ofCommunity, watch, onSuccess, ...ids }: PostOptions) {
  const communityId = useCommunityId(ofCommunity);
  const postId = Number(ids.postId);
  const spaceId = Number(ids.spaceId);
  const { data, refetch, isLoading, isRefetching, isFetching, isError, error } =
    useCommunityRecord<Post>(
      [POST_KEY, postId, spaceId],
      () => getPostUrl({ communityId, spaceId, postId }),
      {
        communityId,
        enabled: Boolean(postId && spaceId),
        retry: retryUpTo(2),
        // No live event tells that the stream can be joined.
        refetchInterval: (query) => awaitsStream(query.state.data) && eachMinuteInSight(query),
        ...watch,
        initialData: () => findCachedPost(communityId, postId),
        // Marked as stale, so that the post is fetched all the same.
        initialDataUpdatedAt: 0,
        onSuccess(post) {
          updateCards(communityId, postId, spaceId);
          onSuccess?.(post);
        },
        onError(reason) {
          // Somebody has deleted it since the feeds were loaded.
          if (reason instanceof NotFoundError) forgetPost({ communityId, postId });
        },
      },
    );
  /** Only what a list holds of it has come so far. */
  const isShortened = () =>
    !queryClient.getQueryState([POST_KEY, communityId, postId, spaceId])?.dataUpdatedAt;
  return { data, refetch, isLoading, isRefetching, isFetching, isError, error, isShortened };
}

type Options = {
  communityId: number;
  postSlug: string;
  spaceSlug: string;
  enabled?: boolean;
  onError?: (error: Error) => void;
};

/** The post that an address names. */
export function useGetPostBySlugUrl({ postSlug, spaceSlug, ...options }: Options) {
  const { data, isLoading, isError, error, refetch } = useCommunityRecord<Post>(
    [POST_BY_SLUG_KEY, postSlug, spaceSlug],
    (communityId) => getPostBySlugUrl({ communityId, postSlug, spaceSlug }),
    options,
  );
  return { post: data, isLoading, isUnreachable: isUnreachable({ data, isError, error }), refetch };
}
