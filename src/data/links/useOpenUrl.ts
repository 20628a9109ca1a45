import {
  getSubdomains,
  isUrlFromKovaloCommunity,
  transformLinkIntoInternalLink,
  type LinkConfig,
} from '@/config/addresses/communityLinks';
import { getLinkWithProtocol, removeDomainFromUrl } from '@/config/addresses/urlParts';
import { getWebHost } from '@/config/addresses/webHost';
import { appConfig } from '@/config/appConfig';
import { isBrandedApp } from '@/config/brandedApp';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import type { Community } from '@/data/session/records';
import { openLink } from '@/device/linkOpener/linkOpener';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { hasAvailablePath } from './availablePaths';
import {
  getCommunityFromUrlThatsPartOfUserCommunities,
  rememberPageOfLink,
  urlHasCustomDomain,
} from './linkedCommunity';

/**
 * Communities on a domain of their own open in the app too, though the system can't know it. Their
 * pages that no screen shows stay web pages.
 */
function getTarget(url: string, communities: Community[]) {
  const pageUrl = getWebHost(url) ? getLinkWithProtocol(url) : url;
  if (isBrandedApp || !urlHasCustomDomain(url) || !hasAvailablePath(pageUrl)) return pageUrl;
  const community = getCommunityFromUrlThatsPartOfUserCommunities(url, communities);
  if (!community) return pageUrl;
  // The anchor names the message or the comment that the link is about.
  const link = `kovalo:/${removeDomainFromUrl(pageUrl)}`;
  rememberPageOfLink({ link, pageUrl, communitySlug: community.slug });
  return link;
}

/** Undefined for a host of several subdomains, which no screen of the app belongs to. */
function getInternalTarget(url: string, config: LinkConfig) {
  if (!isUrlFromKovaloCommunity(url)) return url;
  if (getSubdomains(url).length > 1) return undefined;
  return transformLinkIntoInternalLink(url, config, true);
}

/**
 * Links come from anybody who writes in a community or runs one. Other schemes than these start
 * whatever the device has for them.
 */
const PLAIN_SCHEMES = ['http', 'https', 'mailto', 'tel'];

function isAllowed(target: string, config: LinkConfig) {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(target)?.[1]?.toLowerCase();
  return (
    scheme !== undefined &&
    [...PLAIN_SCHEMES, 'kovalo', config.scheme, appConfig.scheme].includes(scheme)
  );
}

async function openUrlForMember(
  communities: Community[],
  url: string,
  config: LinkConfig,
  internal: boolean,
) {
  try {
    const target = internal ? getInternalTarget(url, config) : getTarget(url, communities);
    if (target === undefined) return url;
    if (!isAllowed(target, config)) throw new Error('No link');
    // Not asked beforehand: Android denies knowing the apps for mail and calls, and opens them.
    return await openLink(target);
  } catch {
    addBreadcrumb({
      category: 'open url - can;t',
      message: `Unable to open url: ${url}`,
      level: 'info',
    });
    showToast(t('errors.unableToOpenURL'));
    return false;
  }
}

/** The one way in which the interface opens a link: in the app, in another one or in the browser. */
export function useOpenUrl() {
  const { communities = [] } = useCommunitiesContext();
  const openUrl = (url: string, config: LinkConfig = appConfig, internal = false) =>
    openUrlForMember(communities, url, config, internal);
  return { openUrl };
}
