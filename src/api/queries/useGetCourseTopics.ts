import { usePagedList } from '@/api/query/usePagedList';
import { getCourseTopicsUrl } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';
import type { TopicData } from '@/screens/spaces/records';

export function useGetCourseTopics({ enabled = false }: { enabled?: boolean }) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<TopicData>(
    ['get-course-topics', communityId],
    (pageParam) => getCourseTopicsUrl({ communityId, pageParam }),
    { enabled: enabled && Boolean(communityId) },
  );
  return { courseTopics: records, ...list };
}
