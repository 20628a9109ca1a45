import { getWebHost } from '@/config/addresses/webHost';
import BaseUrls from '@/config/baseUrls';
import { buildSettings } from '@/device/buildSettings/buildSettings';

import type { Community } from './records';

/**
 * Whether an address may be given the session token: it leads to the platform itself or to one of
 * the member's communities. Other communities stand under the same domain, with scripts of theirs.
 */
export function isTrustedUrl(url: string, communities: Pick<Community, 'host' | 'root_url'>[]) {
  // Only a platform that itself runs without encryption, a local one, is spoken to without it.
  const scheme = BaseUrls.socketOrigin.startsWith('http:') ? /^https?:\/\//i : /^https:\/\//i;
  const host = getWebHost(url);
  if (!scheme.test(url) || !host) return false;

  const knownAddresses = [
    BaseUrls.socketOrigin,
    buildSettings.webDomain,
    `www.${buildSettings.webDomain}`,
    buildSettings.communityRequestHostDomain,
    ...communities.flatMap((community) => [community.host, community.root_url]),
  ];
  return knownAddresses.some((address) => getWebHost(address ?? '') === host);
}
