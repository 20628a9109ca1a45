import { getAllEvents } from '@/api/urls/events';
import type { Post } from '@/data/posts/records';
import { useCommunityList } from '@/data/session/useCommunityQuery';

type Options = { showPastEvents?: boolean; enabled?: boolean; onSuccess?: () => void };

export function useGetAllEvents({ showPastEvents = false, enabled = false, onSuccess }: Options) {
  const { records, ...list } = useCommunityList<Post>(
    ['get-all-events', showPastEvents],
    (communityId, pageParam) => getAllEvents({ communityId, pageParam, showPastEvents }),
    { enabled, onSuccess },
  );
  return { events: records, ...list };
}
