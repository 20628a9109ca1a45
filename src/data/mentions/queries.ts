import { hasRecords } from '@/api/isAnswer';
import { asList } from '@/api/query/asList';
import { flattenPages, type PagedResponse } from '@/api/query/paging';
import { getEntityListUrl, getMentionsGroupUrl } from '@/api/urls/search';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

import type { EntitySuggestion, MentionSuggestion } from './records';

type MentionsOptions = {
  /** What was typed behind "@". */
  query: string;
  /** Empty for the whole community. */
  spaceId: string;
  /** Also finds the entry that notifies everyone in the chat. */
  shouldShowSpaceMentions: boolean;
};

/** Suggestions show for a moment only: no need to refetch them. */
const ASKED_ONCE = { refetchOnWindowFocus: false, refetchOnReconnect: false };

/** The first members whom a mention may mean. */
export function useMentionsApi({ query, spaceId, shouldShowSpaceMentions }: MentionsOptions) {
  const { data, isLoading } = useCommunityQuery<Partial<PagedResponse<MentionSuggestion>>>(
    ['get-mentions', query, spaceId, shouldShowSpaceMentions],
    (communityId) => getMentionsGroupUrl({ communityId, query, spaceId, shouldShowSpaceMentions }),
    { ...ASKED_ONCE, isAnswer: hasRecords },
  );
  return { mentions: asList(data?.records), isLoading };
}

/** The first posts, lessons, events and other items that a text behind "#" may mean. */
export function useGetEntityListApi({ query }: { query: string }) {
  const { data, isLoading } = useCommunityList<EntitySuggestion>(
    ['get-entities', query],
    (communityId, pageParam) => getEntityListUrl({ communityId, pageParam, query }),
    ASKED_ONCE,
  );
  // A post and a lesson may have the same id.
  return { entities: flattenPages(data).filter(({ id }) => id), isLoading };
}
