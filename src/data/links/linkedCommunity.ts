import { getWebHost, isHostWithin } from '@/config/addresses/webHost';
import { appConfig } from '@/config/appConfig';
import type { Community } from '@/data/session/records';
import { buildSettings } from '@/device/buildSettings/buildSettings';

type OpenedInApp = { link: string; pageUrl: string; communitySlug: string };

/**
 * The web page behind the link that was opened last inside the app. The link itself holds only a
 * path, which doesn't tell the community.
 */
let openedInApp: OpenedInApp | undefined;

export function rememberPageOfLink(opened: OpenedInApp) {
  openedInApp = opened;
}

export function getCommunitySlugFromLink(url: string, config: { slug: string } = appConfig) {
  const { webDomain } = buildSettings;
  const host = getWebHost(url);
  if (host !== webDomain && isHostWithin(host, webDomain)) {
    return host.slice(0, -webDomain.length - 1);
  }
  return url === openedInApp?.link ? openedInApp.communitySlug : config.slug;
}

/** The web page that a link stands for; undefined for a link that names no community. */
export function getPageUrlFromLink(url: string) {
  const host = getWebHost(url);
  if (host && host !== buildSettings.webDomain) return url;
  return url === openedInApp?.link ? openedInApp.pageUrl : undefined;
}

export const urlHasCustomDomain = (url: string) =>
  !isHostWithin(getWebHost(url), buildSettings.webDomain);

export function getCommunityFromUrlThatsPartOfUserCommunities(
  url: string,
  communities: Community[],
) {
  const host = getWebHost(url);
  const hostOf = (community: Community) => getWebHost(community.root_url ?? '');
  return (
    communities.find((community) => host !== '' && hostOf(community) === host) ??
    communities.find((community) => isHostWithin(host, hostOf(community)))
  );
}
