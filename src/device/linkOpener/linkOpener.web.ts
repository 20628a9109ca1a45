import { buildSettings } from '@/device/buildSettings/buildSettings';
import { deliverLink } from '@/device/incomingLinks/incomingLinks.web';

import type { LinkOpener } from './types';

const OUTSIDE_SCHEMES = new Set(['http:', 'https:', 'mailto:', 'tel:', 'sms:']);

const schemeOf = (url: string) => (URL.canParse(url) ? new URL(url).protocol : '');
const isOwnLink = (url: string) => schemeOf(url) === `${buildSettings.scheme || 'kovalo'}:`;

export const canOpenLink: LinkOpener['canOpenLink'] = async (url) =>
  isOwnLink(url) || OUTSIDE_SCHEMES.has(schemeOf(url));

export const openLink: LinkOpener['openLink'] = async (url) => {
  if (isOwnLink(url)) deliverLink(url);
  else window.open(url, '_blank', 'noopener');
  return true;
};

export const openInBrowser: LinkOpener['openInBrowser'] = async (url) =>
  // The address in the browser's own bar is open already.
  url === window.location.href || openLink(url);
