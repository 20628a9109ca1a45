import { useUserSession } from '@/data/session/UserSessionContext';

/** The community that a link names. A link that names none of the member's leads into the current one. */
export function useLinkedCommunity(communitySlug: string) {
  const { communities, currentCommunity } = useUserSession();
  const linkedCommunity = communities.find(({ slug }) => slug === communitySlug);
  return {
    linkedCommunity,
    communityId: linkedCommunity?.id ?? currentCommunity?.id ?? 0,
    isOtherCommunity: linkedCommunity?.id !== currentCommunity?.id,
  };
}
