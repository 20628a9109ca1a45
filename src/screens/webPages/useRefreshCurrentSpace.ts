import apiClient from '@/api/query/apiClient';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { refreshHome } from '@/data/spaces/refreshHome';

/**
 * Loads the space that the member is in again, with its feeds, after a page has opened it to them.
 * Undefined while the member is in no space.
 */
export function useRefreshCurrentSpace() {
  const communityId = useCommunityContext().currentCommunity?.id;
  const spaceId = useCurrentSpaceContext().currentSpace?.id;
  if (!communityId || !spaceId) return undefined;

  return async () => {
    refreshHome(communityId);
    await apiClient.refetchQueries(['get-space', communityId, spaceId]);
    await apiClient.refetchQueries(['get-posts', communityId, spaceId, 'false']);
    return { communityId, spaceId };
  };
}
