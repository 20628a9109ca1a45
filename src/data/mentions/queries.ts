import { fetchRequest } from '@/api/fetchRequest';
import { asList } from '@/api/query/asList';
import type { PagedResponse } from '@/api/query/paging';
import { usePagedList } from '@/api/query/usePagedList';
import { useQuery } from '@/api/query/useQuery';
import { getEntityListUrl, getMentionsGroupUrl } from '@/api/urls/search';
import { useCommunityContext } from '@/data/session/CommunityContext';

import type { EntitySuggestion, MentionSuggestion } from './records';

type MentionsOptions = {
  /** What was typed behind "@". */
  query: string;
  /** Empty for the whole community. */
  spaceId: string;
  /** Also finds the entry that notifies everyone in the chat. */
  shouldShowSpaceMentions: boolean;
};

/** The first members whom a mention may mean. */
export function useMentionsApi({ query, spaceId, shouldShowSpaceMentions }: MentionsOptions) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { data, isLoading } = useQuery(
    ['get-mentions', communityId, query, spaceId, shouldShowSpaceMentions],
    ({ signal }) =>
      fetchRequest<Partial<PagedResponse<MentionSuggestion>>>(
        getMentionsGroupUrl({ communityId, query, spaceId, shouldShowSpaceMentions }),
        { signal },
        true,
      ),
    { enabled: communityId !== 0 },
  );
  return { mentions: asList(data?.records), isLoading };
}

/** The first posts, lessons, events and other items that a text behind "#" may mean. */
export function useGetEntityListApi({ query }: { query: string }) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { records, isLoading } = usePagedList<EntitySuggestion>(
    ['get-entities', communityId, query],
    (pageParam) => getEntityListUrl({ communityId, pageParam, query }),
    { enabled: communityId !== 0 },
  );
  return { entities: records, isLoading };
}
