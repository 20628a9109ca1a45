import { fetchRequest } from '@/api/fetchRequest';
import { flattenPages } from '@/api/query/pages';
import { useInfiniteQuery } from '@/api/query/useInfiniteQuery';
import type { PagedQueryData, PagedResponse } from '@/api/records/paging';
import type { MemberSummary } from '@/api/records/space';
import { getMembersUrl } from '@/api/urls/members';
import { useCommunityContext } from '@/contexts/CommunityContext';

const FRESH_MS = 40_000;

type Options = {
  searchText?: string;
  spaceId?: number | string | null;
  perPage?: number;
  enabled?: boolean;
  onSuccess?: (data: PagedQueryData<PagedResponse<MemberSummary>>) => void;
};

export function useGetMembers({
  searchText,
  spaceId,
  perPage = 20,
  enabled = true,
  onSuccess,
}: Options) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { data, ...query } = useInfiniteQuery(
    // Lists with different page sizes must not continue one another: members would be skipped.
    ['get-members', communityId, searchText, spaceId, perPage],
    ({ pageParam = 1, signal }) =>
      fetchRequest<PagedResponse<MemberSummary>>(
        getMembersUrl({ communityId, pageParam, searchText, spaceId, perPage }),
        { signal },
        true,
      ),
    { staleTime: FRESH_MS, gcTime: FRESH_MS, enabled: enabled && Boolean(communityId), onSuccess },
  );
  return {
    members: flattenPages(data).filter((member) => member.community_member_id),
    isLoading: query.isLoading,
    fetchNextPage: query.fetchNextPage,
    hasNextPage: query.hasNextPage,
    refetch: query.refetch,
    isRefetching: query.isRefetching,
    isFetchingNextPage: query.isFetchingNextPage,
  };
}
