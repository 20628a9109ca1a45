import { usePagedList } from '@/api/query/usePagedList';
import { getAllEvents } from '@/api/urls/events';
import type { Post } from '@/data/posts/records';
import { useCommunityContext } from '@/data/session/CommunityContext';

type Options = { showPastEvents?: boolean; enabled?: boolean; onSuccess?: () => void };

export function useGetAllEvents({ showPastEvents = false, enabled = false, onSuccess }: Options) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<Post>(
    ['get-all-events', communityId, showPastEvents],
    (pageParam) => getAllEvents({ communityId, pageParam, showPastEvents }),
    { enabled: enabled && Boolean(communityId), onSuccess },
  );
  return { events: records, ...list };
}
