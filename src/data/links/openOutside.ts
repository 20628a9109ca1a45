import { openInBrowser } from '@/device/linkOpener/linkOpener';

import { isDevServerUrl } from './isDevServerUrl';

/**
 * Guards against a loop: the system may hand an address straight back to the app that claims its
 * domain. The same address within this time is such a return, and no second tap.
 */
const HAND_BACK_MS = 1500;

let lastOpened = { url: '', time: 0 };

/** Opens an address that no screen shows in the browser. */
export async function openOutside(url: string) {
  const isHandedBack = url === lastOpened.url && Date.now() - lastOpened.time < HAND_BACK_MS;
  if (isHandedBack || isDevServerUrl(url)) return;
  lastOpened = { url, time: Date.now() };
  await openInBrowser(url);
}
