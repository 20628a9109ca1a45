import BaseUrls from '@/config/baseUrls';
import { buildSettings } from '@/device/buildSettings/buildSettings';

import { getWebHost } from './webHost';

/** Communities' pages are encrypted, but for a platform that itself isn't, such as a local one. */
export const webScheme = BaseUrls.socketOrigin.startsWith('http:') ? 'http://' : 'https://';

/** What embedded players and the platform's account pages expect to be opened from. */
export const webDomainOrigin = webScheme + buildSettings.webDomain;

/** Origin of a page; a bare "www." host is taken for the site without it. */
export function getDomainFromUrl(url: string) {
  const host = getWebHost(url);
  if (!host) return '';
  const hasPath = /^(?:https?:\/\/)?[\w.-]+(?::\d+)?\//i.test(url);
  return webScheme + (hasPath ? host : host.replace(/^www\./, ''));
}
