import { usePagedList } from '@/api/query/usePagedList';
import type { Space, SpaceType } from '@/api/records/space';
import { getSpaceSearchUrl } from '@/api/urls/spaces';
import { useCommunityContext } from '@/contexts/CommunityContext';

type Options = {
  spaceType?: SpaceType;
  activeTopicId?: number | null;
  enabled?: boolean;
  onSuccess?: () => void;
};

export function useSpaceSearch(options: Options = { spaceType: 'basic', enabled: true }) {
  const { spaceType, activeTopicId, enabled, onSuccess } = options;
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<Space>(
    ['search-space', communityId, spaceType, activeTopicId],
    (pageParam) =>
      getSpaceSearchUrl({ communityId, pageParam, spaceType: spaceType ?? '', activeTopicId }),
    {
      enabled: Boolean(enabled && spaceType && communityId),
      onSuccess: () => onSuccess?.(),
    },
  );
  return { spaceSearch: records, ...list };
}
