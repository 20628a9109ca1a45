import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { getPostUrl } from '@/api/urls/posts';
import { updatePostEverywhere } from '@/data/posts/cache';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';

const getStream = ({ event_setting_attributes: settings }: Post) => settings?.virtual_location_url;

/**
 * Gives the address of an event's live stream. The platform tells it only shortly before the event
 * begins, so one that was loaded earlier is asked for again.
 */
export function useFindStream() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(async (event: Post) => {
    const known = getStream(event);
    if (known) return known;
    const { event_setting_attributes } = await fetchRequest<Post>(
      getPostUrl({ communityId, spaceId: event.space?.id ?? 0, postId: event.id }),
      { isAnswer: (post) => Boolean(getStream(post)) },
      true,
    );
    updatePostEverywhere({ communityId, postId: event.id }, (post) => ({
      ...post,
      event_setting_attributes,
    }));
    return event_setting_attributes?.virtual_location_url ?? '';
  });
  return { findStream: mutateAsync, isLoading };
}
