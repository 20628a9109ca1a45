import { getWebHost, isHostWithin } from '@/config/addresses/webHost';
import { useCommunitiesContext } from '@/data/session/CommunitiesContext';
import { isTrustedUrl } from '@/data/session/trustedHosts';
import { buildSettings } from '@/device/buildSettings/buildSettings';
import { isFromSource } from '@/device/webView/isFromSource';

/**
 * Tells which pages may speak for the one at `url`: any site may load in a web view, and post. The
 * platform's pages count beside those of the same site, since a community has several hosts and
 * leads from one to the other.
 */
export function useIsOwnPage(url: string) {
  const { communities } = useCommunitiesContext();
  return (pageUrl: string) =>
    isFromSource(pageUrl, { uri: url }) ||
    isHostWithin(getWebHost(pageUrl), buildSettings.webDomain) ||
    isTrustedUrl(pageUrl, communities);
}
