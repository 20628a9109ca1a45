import { useCommunityContext } from './CommunityContext';

/** The given community, else the current one; 0 stands for none. */
export function useCommunityId(communityId?: number): number {
  const { currentCommunity } = useCommunityContext();
  return communityId || currentCommunity?.id || 0;
}
