import { buildSettings } from '../buildSettings/buildSettings';
import type { IncomingLinks } from './types';

const { host, href } = window.location;
const { webDomain } = buildSettings;

/** With live reload the page has a host of its own, which no link of the platform names. */
const launchLink = host.endsWith(webDomain) ? href : href.replace(host, webDomain);
const listeners = new Set<(url: string) => void>();

export const getLaunchLink: IncomingLinks['getLaunchLink'] = async () => launchLink;

export const onIncomingLink: IncomingLinks['onIncomingLink'] = (listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** A phone brings links of the app's own scheme back to the app; no browser does. */
export function deliverLink(url: string) {
  for (const listener of listeners) listener(url);
}
