import {
  getSubdomains,
  isUrlFromCommunityConfig,
  transformLinkIntoInternalLink,
  type LinkConfig,
} from '@/config/addresses/communityLinks';
import { getLinkWithProtocol, getPathFromUrl } from '@/config/addresses/urlParts';
import { getWebHost } from '@/config/addresses/webHost';
import { appConfig } from '@/config/appConfig';
import { isBrandedApp } from '@/config/brandedApp';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import type { Community } from '@/data/session/records';

import { hasAvailablePath } from './availablePaths';
import {
  getCommunityFromUrlThatsPartOfUserCommunities,
  rememberPageOfLink,
  urlHasCustomDomain,
} from './linkedCommunity';
import { openTarget } from './openTarget';

/**
 * Links to the member's communities on custom domains open in the app, too. Pages that no screen
 * shows stay web pages.
 */
function getTarget(url: string, communities: Community[]) {
  const pageUrl = getWebHost(url) ? getLinkWithProtocol(url) : url;
  if (isBrandedApp || !urlHasCustomDomain(url) || !hasAvailablePath(pageUrl)) return pageUrl;
  const community = getCommunityFromUrlThatsPartOfUserCommunities(url, communities);
  if (!community) return pageUrl;
  // Phones begin with a capital: "Https://". The anchor names the message or comment that is meant.
  const { href, hash } = new URL(pageUrl);
  const link = `kovalo:/${getPathFromUrl(href)}${hash}`;
  rememberPageOfLink({ link, pageUrl, communitySlug: community.slug });
  return link;
}

/** Undefined for a host with several subdomains, for which there is no screen. */
function getInternalTarget(url: string, config: LinkConfig) {
  if (!isUrlFromCommunityConfig(url)) return url;
  if (getSubdomains(url).length > 1) return undefined;
  return transformLinkIntoInternalLink(url, config, true);
}

/** The one way in which the interface opens a link: in the app, in another one or in the browser. */
export function useOpenUrl() {
  const { communities = [] } = useCommunitiesContext();
  const openUrl = (url: string, config: LinkConfig = appConfig, internal = false) =>
    openTarget(
      url,
      () => (internal ? getInternalTarget(url, config) : getTarget(url, communities)),
      config,
    );
  return { openUrl };
}
