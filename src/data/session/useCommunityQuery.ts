import { fetchRequest, type RequestOptions } from '@/api/fetchRequest';
import { usePagedList, type PagedListOptions } from '@/api/query/usePagedList';
import { useQuery, type QueryOptions } from '@/api/query/useQuery';

import { useCommunityContext } from './CommunityContext';

/** The entry's key is this name, the community's id, then the parameters. */
type Name = readonly [name: string, ...params: unknown[]];
type CommunityId = number | string;

/** Another community than the current one, as number or text: the key keeps the type. */
type OfCommunity = { communityId?: CommunityId };

/** Reads something of a community. Nothing is asked for while there is none. */
export function useCommunityQuery<T>(
  name: Name,
  getUrl: (communityId: CommunityId) => string,
  {
    communityId,
    enabled,
    request,
    ...options
  }: OfCommunity & QueryOptions<T> & { request?: RequestOptions } = {},
) {
  const entry = useEntry(name, communityId, enabled);
  return useQuery<T>(
    entry.key,
    ({ signal }) => fetchRequest(getUrl(entry.communityId), { ...request, signal }, true),
    { ...options, enabled: entry.enabled },
  );
}

/** Reads a list of a community page by page; `records` are the loaded entries that have an id, each once. */
export function useCommunityList<T extends { id?: unknown }>(
  name: Name,
  getUrl: (communityId: CommunityId, pageParam: number) => string,
  { communityId, enabled, ...options }: OfCommunity & PagedListOptions<T> = {},
) {
  const entry = useEntry(name, communityId, enabled);
  return usePagedList<T>(entry.key, (pageParam) => getUrl(entry.communityId, pageParam), {
    ...options,
    enabled: entry.enabled,
  });
}

function useEntry([name, ...params]: Name, ofCommunity?: CommunityId, enabled = true) {
  const { currentCommunity } = useCommunityContext();
  const communityId = ofCommunity ?? currentCommunity?.id ?? 0;
  return {
    communityId,
    key: [name, communityId, ...params],
    enabled: enabled && Number(communityId) !== 0,
  };
}
