import { getStateFromPath } from '@react-navigation/native';

import { getWebHost } from '@/config/addresses/webHost';
import { getPagePath } from '@/data/links/availablePaths';
import { getCommunitySlugFromLink, getPageUrlFromLink } from '@/data/links/linkedCommunity';
import type { RootRoutes, Target } from '@/routes/routes';

import { LinkingConfiguration } from './LinkingConfiguration';
import { isAppLink } from './prefixes';

/**
 * The screen that a rewritten address opens. Params come from the path alone: a link can stand
 * in any message, and a query could hand a screen an address or an id that it trusts.
 */
export function getLinkTarget(link: string): Target<RootRoutes> | undefined {
  if (!isAppLink(link)) return undefined;
  const [, path = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(getPagePath(link)) ?? [];

  const route = getStateFromPath(path, LinkingConfiguration.config)?.routes.at(-1);
  if (!route) return undefined;
  if (route.name === 'InvitationLinking') {
    const token = new URLSearchParams(query).get('invitation_token') ?? undefined;
    const communitySlug = getCommunitySlugFromLink(link);
    return { screen: route.name, params: { invitation_token: token, communitySlug } };
  }
  if (route.name === 'NotFound') {
    return { screen: route.name, params: { path, host: getWebHost(link) } };
  }
  if (route.name === 'LiveStreamWebViewScreen' || route.name === 'PaywallScreen') {
    // The page belongs to the link's community, whichever is the current one.
    const url = getPageUrlFromLink(link);
    if (url) return { screen: route.name, params: { url } };
  }
  return { screen: route.name, params: route.params } as Target<RootRoutes>;
}
