import { usePagedList } from '@/api/query/usePagedList';
import type { CommunityMemberTag } from '@/api/records/session';
import { getMemberTagsUrl } from '@/api/urls/members';
import { useCommunityContext } from '@/contexts/CommunityContext';
import { useCommunityMemberContext } from '@/contexts/CommunityMemberContext';

/** The tags that the signed-in member may see; only administrators see those not public. */
export function useGetMemberTags() {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { isAdmin } = useCommunityMemberContext();
  const { records, isLoading, refetch, fetchNextPage } = usePagedList<CommunityMemberTag>(
    ['get-member-tags', communityId],
    (pageParam) => getMemberTagsUrl({ communityId, pageParam }),
    { enabled: communityId !== 0 },
  );
  const memberTags = records.filter((tag) => isAdmin || tag.is_public);
  return { memberTags, isLoading, refetch, fetchNextPage };
}
