import { hasNoAnswer } from '@/api/query/noAnswer';
import {
  getAdvancedSearchCountUrl,
  getAdvancedSearchUrl,
  searchUrl,
  writeFilters,
} from '@/api/urls/search';
import { useCommunityList, useCommunityQuery } from '@/data/session/useCommunityQuery';

import { ADVANCED_SEARCH_KEY, SEARCH_COUNT_KEY } from './keys';
import type {
  AdvancedSearchCount,
  AdvancedSearchFilter,
  AdvancedSearchRecord,
  AdvancedSearchType,
  QuickSearchRecord,
  SearchOrder,
} from './records';

type AdvancedSearch = {
  searchText: string;
  type: AdvancedSearchType;
  order?: SearchOrder;
  filters: readonly AdvancedSearchFilter[];
  enabled?: boolean;
};

export function useAdvancedSearch({
  searchText,
  type,
  order,
  filters,
  enabled = true,
}: AdvancedSearch) {
  const { records, ...list } = useCommunityList<AdvancedSearchRecord>(
    [ADVANCED_SEARCH_KEY, searchText, type, order, filters],
    (communityId, page) =>
      getAdvancedSearchUrl({
        communityId,
        page,
        query: searchText,
        type,
        order,
        filters: writeFilters(filters),
      }),
    { enabled: enabled && searchText !== '' },
  );
  return { search: records, ...list };
}

/** How much of each type the text finds, whatever the filters. */
export function useAdvancedSearchCount({
  query,
  enabled = true,
}: {
  query: string;
  enabled?: boolean;
}) {
  const { data, isLoading, isError, refetch } = useCommunityQuery<AdvancedSearchCount[]>(
    [SEARCH_COUNT_KEY, query],
    (communityId) => getAdvancedSearchCountUrl({ communityId, query }),
    { enabled, isAnswer: Array.isArray },
  );
  const hasFailed = hasNoAnswer({ data, isError });
  return { advancedSearchCount: data, isLoading, hasFailed, refetch };
}

/** Everything that a text finds, in one list. */
export function useSearch({ searchText }: { searchText: string }) {
  const { records, ...list } = useCommunityList<QuickSearchRecord>(
    ['search', searchText],
    (communityId, page) => searchUrl({ communityId, page, searchText }),
    { enabled: searchText !== '' },
  );
  return { search: records, ...list };
}
