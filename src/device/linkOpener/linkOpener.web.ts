import { buildSettings } from '@/device/buildSettings/buildSettings';
import { deliverLink } from '@/device/incomingLinks/incomingLinks.web';

import type { LinkOpener } from './types';

const OUTSIDE_SCHEMES = new Set(['http:', 'https:', 'mailto:', 'tel:', 'sms:']);

/** What a phone hands to the app: its own scheme, and the pages of the platform's communities. */
function isAppLink({ protocol, host }: URL) {
  const { scheme, deeplinkBaseDomain, webDomain } = buildSettings;
  return (
    protocol === `${scheme || 'kovalo'}:` || host.endsWith(`.${deeplinkBaseDomain || webDomain}`)
  );
}

function openTab(url: string) {
  if (!OUTSIDE_SCHEMES.has(new URL(url).protocol)) throw new Error('No app takes this address');
  window.open(url, '_blank', 'noopener');
}

export const openLink: LinkOpener['openLink'] = async (url) => {
  if (isAppLink(new URL(url))) deliverLink(url);
  else openTab(url);
  return true;
};

export const openInBrowser: LinkOpener['openInBrowser'] = async (url) => {
  // The address in the browser's own bar is open already.
  if (url !== window.location.href) openTab(url);
};
