import { appConfig } from '@/config/appConfig';
import { isBrandedApp } from '@/config/brandedApp';
import { buildSettings } from '@/device/buildSettings/buildSettings';

import { parseDomain } from './parseDomain';
import { removeDomainFromUrl } from './urlParts';
import { getWebHost, isHostWithin } from './webHost';

export type LinkConfig = Pick<typeof appConfig, 'scheme' | 'slug' | 'subdomain' | 'domainRegex'>;

/** Labels in front of the registrable domain. */
export const getSubdomains = (url: string) =>
  parseDomain(url).subdomain?.split('.').filter(Boolean) ?? [];

export const hasSubdomain = (url: string) => !['', 'www'].includes(getSubdomains(url).join('.'));

/** Whether the first label in front of a site's own name is the subdomain of the build. */
export function isSubdomainSameAsConfig(url: string, { subdomain }: LinkConfig) {
  const host = url
    .trim()
    .replaceAll('\\', '/')
    .replace(/^(?:https?|ftp):\/\//i, '')
    .replace(/^www\./i, '')
    .replace(/\/.*$/s, '');
  const stem = host.replace(/\.[a-z]{2,3}\.[a-z]{2}$|\.[a-z]{2,4}$/i, '');
  return subdomain !== '' && stem.includes('.') && stem.split('.', 1)[0] === subdomain;
}

/** Whether a link leads into the platform's communities; in a branded build, into its own one. */
export function isUrlFromKovaloCommunity(url: string, config: LinkConfig = appConfig) {
  const host = getWebHost(url);
  const isOnPlatform = isHostWithin(host, buildSettings.webDomain);
  if (isOnPlatform && !isBrandedApp) return true;
  // The pattern has to reach the host's end: "brand.org.evil.com" only begins like the brand's.
  if (!new RegExp(`(?:^|\\.)(?:${config.domainRegex})$`, 'i').test(host)) return false;
  return config.subdomain || isOnPlatform
    ? isSubdomainSameAsConfig(url, config)
    : !hasSubdomain(url);
}

export const isUrlFromCommunityConfig = (url: string) => isUrlFromKovaloCommunity(url, appConfig);

export const transformLinkIntoInternalLink = (
  url: string,
  config: LinkConfig = appConfig,
  internal = false,
) => (internal ? `${config.scheme || 'kovalo'}:/${removeDomainFromUrl(url)}` : url);
