import BaseUrls from '@/api/baseUrls';
import type { Community } from '@/api/records/session';
import { buildSettings } from '@/device/buildSettings/buildSettings';

/**
 * Web views, HTTP clients and URL parsers read odd addresses (user information, backslashes, tabs,
 * other alphabets) each in its own way. Only this plain form has one reading.
 */
const plainAddress = /^(https?):\/\/([a-z0-9.-]+(?::\d+)?)(?=[/?#]|$)/i;

/** Communities name their hosts with or without a scheme. */
const hostOf = (address: string) => address.toLowerCase().replace(/^https?:\/\/|\/.*$/g, '');

function isPlatformHost(host: string) {
  const { webDomain } = buildSettings;
  if (host === hostOf(BaseUrls.socketOrigin)) return true;
  return webDomain !== '' && (host === webDomain || host.endsWith(`.${webDomain}`));
}

/** Whether an address may be given the session token: it leads to the platform or a community. */
export function isTrustedUrl(url: string, communities: Pick<Community, 'host' | 'root_url'>[]) {
  const [, scheme, address] = plainAddress.exec(url) ?? [];
  if (!scheme || !address) return false;

  // Only a platform that itself runs without encryption, a local one, is spoken to without it.
  const isEncrypted = scheme.toLowerCase() === 'https';
  if (!isEncrypted && !BaseUrls.socketOrigin.startsWith('http:')) return false;

  const host = address.toLowerCase();
  return (
    isPlatformHost(host) ||
    [
      buildSettings.communityRequestHostDomain,
      ...communities.flatMap((community) => [community.host, community.root_url]),
    ].some((known) => known && hostOf(known) === host)
  );
}
