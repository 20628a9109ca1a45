import { getAllEvents } from '@/api/urls/events';
import type { Post } from '@/data/posts/records';
import { useCommunityList } from '@/data/session/useCommunityQuery';

import { EVENTS_KEY } from './keys';

type Options = { showPastEvents?: boolean; enabled?: boolean; onSuccess?: () => void };

export function useGetAllEvents({ showPastEvents = false, enabled = false, onSuccess }: Options) {
  const { records, ...list } = useCommunityList<Post>(
    [EVENTS_KEY, showPastEvents],
    (communityId, pageParam) => getAllEvents({ communityId, pageParam, showPastEvents }),
    { enabled, onSuccess },
  );
  return { events: records, ...list };
}
