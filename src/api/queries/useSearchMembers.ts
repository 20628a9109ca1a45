import { flattenPages } from '@/api/query/pages';
import { usePagedList } from '@/api/query/usePagedList';
import type { MemberSummary } from '@/api/records/space';
import { searchMemberUrl } from '@/api/urls/members';
import { useCommunityContext } from '@/contexts/CommunityContext';

type Options = {
  /** Filters of the member directory, sent as they stand. */
  filters: readonly object[];
  enabled?: boolean;
  onSuccess?: () => void;
};

export function useSearchMembers({ filters, enabled = true, onSuccess }: Options) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, ...list } = usePagedList<MemberSummary>(
    ['search-members', communityId, filters],
    (pageParam) => searchMemberUrl({ communityId, pageParam }),
    {
      request: { method: 'POST', body: JSON.stringify({ filters }) },
      enabled: enabled && Boolean(communityId),
      onSuccess,
    },
  );
  return { members: flattenPages(data), total: data?.pages[0]?.total ?? 0, ...list };
}
