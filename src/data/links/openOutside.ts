import { openInBrowser } from '@/device/linkOpener/linkOpener';

import { isDevServerUrl } from './isDevServerUrl';

/** The system may hand an address of a domain that the app claims straight back to it. */
const RETURN_MS = 5000;

let lastOpened = { url: '', time: 0 };

/** Opens an address that no screen shows in the browser, and never the same one in a circle. */
export async function openOutside(url: string) {
  const isBackAtOnce = url === lastOpened.url && Date.now() - lastOpened.time < RETURN_MS;
  if (isBackAtOnce || isDevServerUrl(url)) return;
  lastOpened = { url, time: Date.now() };
  await openInBrowser(url);
}
