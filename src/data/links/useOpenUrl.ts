import {
  getSubdomains,
  isUrlFromKovaloCommunity,
  transformLinkIntoInternalLink,
  type LinkConfig,
} from '@/config/addresses/communityLinks';
import { getLinkWithProtocol, removeDomainFromUrl } from '@/config/addresses/urlParts';
import { appConfig } from '@/config/appConfig';
import { isBrandedApp } from '@/config/brandedApp';
import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import type { Community } from '@/data/session/records';
import { canOpenLink, openLink } from '@/device/linkOpener/linkOpener';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { hasAvailablePath } from './availablePaths';
import {
  getCommunityFromUrlThatsPartOfUserCommunities,
  rememberCommunityOfLink,
  urlHasCustomDomain,
} from './linkedCommunity';

/**
 * Communities on a domain of their own open in the app too, though the system can't know it. Their
 * pages that no screen shows stay web pages.
 */
function getTarget(url: string, communities: Community[]) {
  if (isBrandedApp || !urlHasCustomDomain(url) || !hasAvailablePath(url)) return url;
  const community = getCommunityFromUrlThatsPartOfUserCommunities(url, communities);
  if (!community) return url;
  // The anchor names the message or the comment that the link is about.
  const target = `kovalo:/${removeDomainFromUrl(getLinkWithProtocol(url))}`;
  rememberCommunityOfLink(target, community.slug);
  return target;
}

/** Undefined for a host of several subdomains, which no screen of the app belongs to. */
function getInternalTarget(url: string, config: LinkConfig) {
  if (!isUrlFromKovaloCommunity(url)) return url;
  if (getSubdomains(url).length > 1) return undefined;
  return transformLinkIntoInternalLink(url, config, true);
}

function reportUnopened(url: string, category: string, level: 'info' | 'error') {
  addBreadcrumb({ category, message: `Unable to open url: ${url}`, level });
  showToast(t('errors.unableToOpenURL'));
}

async function openUrlForMember(
  communities: Community[],
  url: string,
  config: LinkConfig,
  internal: boolean,
) {
  let target: string | undefined;
  try {
    target = internal ? getInternalTarget(url, config) : getTarget(url, communities);
    if (target === undefined) return url;
    if (!(await canOpenLink(target))) {
      reportUnopened(url, 'open url - can;t', 'info');
      return false;
    }
  } catch (error) {
    captureException(error);
    reportUnopened(url, 'open url - error', 'error');
    return false;
  }
  return openLink(target);
}

/** The one way in which the interface opens a link: in the app, in another one or in the browser. */
export function useOpenUrl() {
  const { communities = [] } = useCommunitiesContext();
  const openUrl = (url: string, config: LinkConfig = appConfig, internal = false) =>
    openUrlForMember(communities, url, config, internal);
  return { openUrl };
}
