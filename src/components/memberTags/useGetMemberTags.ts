import { fetchRequest } from '@/api/fetchRequest';
import { flattenPages } from '@/api/query/pages';
import { useInfiniteQuery } from '@/api/query/useInfiniteQuery';
import type { PagedResponse } from '@/api/records/paging';
import type { CommunityMemberTag } from '@/api/records/session';
import { getMemberTagsUrl } from '@/api/urls/members';
import { useCommunityContext } from '@/contexts/CommunityContext';
import { useCommunityMemberContext } from '@/contexts/CommunityMemberContext';

/** The tags that the signed-in member may see; only administrators see those not public. */
export function useGetMemberTags() {
  const { currentCommunity } = useCommunityContext();
  const { isAdmin } = useCommunityMemberContext();
  const communityId = currentCommunity?.id ?? 0;

  const { data, isLoading, refetch, fetchNextPage } = useInfiniteQuery(
    ['get-member-tags', communityId],
    ({ pageParam = 1 }) =>
      fetchRequest<PagedResponse<CommunityMemberTag>>(
        getMemberTagsUrl({ communityId, pageParam }),
        {},
        true,
      ),
    { enabled: communityId !== 0 },
  );
  const memberTags = flattenPages(data).filter((tag) => tag?.id && (isAdmin || tag.is_public));

  return { memberTags, isLoading, refetch, fetchNextPage };
}
