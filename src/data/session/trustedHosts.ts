import { getWebHost } from '@/config/addresses/webHost';
import BaseUrls from '@/config/baseUrls';
import { buildSettings } from '@/device/buildSettings/buildSettings';

import type { Community } from './records';

/**
 * Whether the session token may be sent to an address: only to the platform itself and the member's
 * communities. Other communities on the same domain can run scripts of their own.
 */
export function isTrustedUrl(url: string, communities: Pick<Community, 'host' | 'root_url'>[]) {
  // Unencrypted requests are allowed only when the platform itself is unencrypted, as a local one.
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
