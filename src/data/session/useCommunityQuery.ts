import { fetchRequest } from '@/api/fetchRequest';
import { hasId, type IsAnswer } from '@/api/isAnswer';
import { usePagedList, type PagedListOptions } from '@/api/query/usePagedList';
import { useQuery, type QueryOptions } from '@/api/query/useQuery';

import { useCommunityContext } from './CommunityContext';

/** The entry's key is this name, the community's id, then the parameters. */
type Name = readonly [name: string, ...params: unknown[]];

/** Another community than the current one. */
type OfCommunity = { communityId?: number };

type CommunityQueryOptions<T> = OfCommunity & QueryOptions<T> & { isAnswer?: IsAnswer<T> };

/**
 * Reads something of a community: what `isAnswer` tells, or anything that isn't empty. Nothing is
 * asked for while there is no community.
 */
export function useCommunityQuery<T>(
  name: Name,
  getUrl: (communityId: number) => string,
  { communityId, enabled, isAnswer, ...options }: CommunityQueryOptions<T> = {},
) {
  const entry = useEntry(name, communityId, enabled);
  return useQuery<T>(
    entry.key,
    ({ signal }) => fetchRequest(getUrl(entry.communityId), { signal, isAnswer }, true),
    { ...options, enabled: entry.enabled },
  );
}

/** Reads one record of a community. */
export const useCommunityRecord = <T extends { id?: unknown }>(
  name: Name,
  getUrl: (communityId: number) => string,
  options: CommunityQueryOptions<T> = {},
) => useCommunityQuery<T>(name, getUrl, { ...options, isAnswer: hasId });

/** Reads a list of a community page by page; `records` are the loaded entries that have an id, each once. */
export function useCommunityList<T extends { id?: unknown }>(
  name: Name,
  getUrl: (communityId: number, pageParam: number) => string,
  { communityId, enabled, ...options }: OfCommunity & PagedListOptions<T> = {},
) {
  const entry = useEntry(name, communityId, enabled);
  return usePagedList<T>(entry.key, (pageParam) => getUrl(entry.communityId, pageParam), {
    ...options,
    enabled: entry.enabled,
  });
}

function useEntry([name, ...params]: Name, ofCommunity?: number, enabled = true) {
  const { currentCommunity } = useCommunityContext();
  const communityId = ofCommunity ?? currentCommunity?.id ?? 0;
  return {
    communityId,
    key: [name, communityId, ...params],
    enabled: enabled && communityId !== 0,
  };
}
