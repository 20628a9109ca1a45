import type { IncomingLinks } from './types';

const launchLink = window.location.href;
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
