import {
  flattenPages,
  type PagedQueryData,
  type PagedResponse,
  withoutRepeats,
} from '@/api/query/paging';
import { retryUpTo } from '@/api/query/retries';
import { usePagedList } from '@/api/query/usePagedList';
import { getCommentLikeUrl } from '@/api/urls/comments';
import { getEventAttendeesUrl } from '@/api/urls/events';
import { getMembersUrl, searchMemberUrl, getMemberTagsUrl } from '@/api/urls/members';
import { getPostLikeUrl } from '@/api/urls/posts';
import type { MemberSummary } from '@/data/members/records';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { CommunityMemberTag } from '@/data/session/records';
import { useCommunityList } from '@/data/session/useCommunityQuery';

import type { ListedMember } from './records';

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
  const { data, ...query } = useCommunityList<MemberSummary>(
    // The page size is part of the key: mixed pages would skip members.
    ['get-members', searchText, spaceId, perPage],
    (communityId, pageParam) =>
      getMembersUrl({ communityId, pageParam, searchText, spaceId, perPage }),
    { staleTime: FRESH_MS, gcTime: FRESH_MS, enabled, onSuccess },
  );
  return {
    members: withoutRepeats(flattenPages(data), (member) => member.community_member_id),
    ...query,
  };
}

type SearchMembersOptions = {
  /** Filters of the member directory, sent as they stand. */
  filters: readonly object[];
  enabled?: boolean;
  onSuccess?: () => void;
};

export function useSearchMembers({ filters, enabled = true, onSuccess }: SearchMembersOptions) {
  const { data, ...list } = useCommunityList<MemberSummary>(
    ['search-members', filters],
    (communityId, pageParam) => searchMemberUrl({ communityId, pageParam }),
    {
      request: { method: 'POST', body: JSON.stringify({ filters }) },
      enabled,
      onSuccess,
    },
  );
  return {
    // Members without an id are kept; only their profile can't be opened.
    members: withoutRepeats(flattenPages(data), (member) => member.community_member_id || member),
    total: data?.pages[0]?.total ?? 0,
    ...list,
  };
}

/** The tags that the signed-in member may see; only administrators see those not public. */
export function useGetMemberTags() {
  const { isAdmin } = useCommunityMemberContext();
  const { records, ...query } = useCommunityList<CommunityMemberTag>(
    ['get-member-tags'],
    (communityId, pageParam) => getMemberTagsUrl({ communityId, pageParam }),
  );
  const memberTags = records.filter((tag) => isAdmin || tag.is_public);
  return { memberTags, ...query };
}

type CountedContent = { contentId: string; contentType: string };

/** Who liked a post or a comment, or who attends an event. */
export function useMemberListApi({ contentId, contentType }: CountedContent) {
  const { currentCommunity } = useCommunityContext();
  const communityId = String(currentCommunity?.id ?? '');

  const getUrl = (pageParam: number) => {
    const place = { communityId, pageParam };
    if (contentType === 'comment') return getCommentLikeUrl({ ...place, commentId: contentId });
    if (contentType === 'event') return getEventAttendeesUrl({ ...place, eventId: contentId });
    return getPostLikeUrl({ ...place, postId: contentId });
  };

  const { data, ...query } = usePagedList<ListedMember & { id?: undefined }>(
    ['member-list', contentType, contentId, communityId],
    getUrl,
    { enabled: communityId !== '' && Boolean(contentId), retry: retryUpTo(2) },
  );
  return { memberList: flattenPages(data), ...query };
}
