import { openInBrowser } from '@/device/linkOpener/linkOpener';

import { isDevServerUrl } from './isDevServerUrl';

/**
 * The system may hand an address straight back to the app that claims its domain. Within this time
 * nobody can have read the page, come back and tapped the link again.
 */
const HAND_BACK_MS = 1500;

let lastOpened = { url: '', time: 0 };

/** Opens an address that no screen shows in the browser, and never the same one in a circle. */
export async function openOutside(url: string) {
  const isHandedBack = url === lastOpened.url && Date.now() - lastOpened.time < HAND_BACK_MS;
  if (isHandedBack || isDevServerUrl(url)) return;
  lastOpened = { url, time: Date.now() };
  await openInBrowser(url);
}
