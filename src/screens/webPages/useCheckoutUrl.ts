import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { isTrustedUrl } from '@/data/session/trustedHosts';
import { useUserSession } from '@/data/session/UserSessionContext';
import type { AppRoutes } from '@/routes/routes';

import { getOwnPageUrl } from './communityPage';

/**
 * The page on which the member pays. It knows the member by the token in its address, so this address
 * belongs in no log and no params.
 */
export function useCheckoutUrl({ url, id }: AppRoutes['PaywallScreen']) {
  const { token } = useUserSession();
  const { communities } = useCommunitiesContext();
  const { currentCommunity } = useCommunityContext();
  const page =
    url || (id && getOwnPageUrl(currentCommunity?.root_url, `checkout/${encodeURIComponent(id)}`));

  if (!page || !isTrustedUrl(page, communities)) return page;
  const address = new URL(page);
  // Replaces a token in the link, so that nobody pays for somebody else.
  address.searchParams.set('token', token);
  return address.href;
}
