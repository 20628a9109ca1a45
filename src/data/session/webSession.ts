import { getBaseConfig } from '@/api/fetchRequest';
import { asList } from '@/api/query/asList';
import { getStorageData, setStorageData } from '@/api/storage';
import { settleWithin } from '@/utils/settleWithin';

import type { Community } from './records';
import { isTrustedUrl } from './trustedHosts';

/** Trades the app's authorization for a session of the web pages on the same host. */
export const getWebSessionUrl = (pageUrl: string) =>
  new URL('/api/mobile/v1/cookies', pageUrl).href;

export const getSessionHeaders = (authorization: string) => ({
  Authorization: authorization,
  'Content-Type': 'application/json',
  Accept: 'application/json',
});

/** Fails when the site gives no answer, or is out of order: then it still knows the member. */
export async function endWebSession(site: string, authorization: string) {
  const { status } = await fetch(getWebSessionUrl(site), {
    method: 'DELETE',
    headers: getSessionHeaders(authorization),
    credentials: 'include',
  });
  if (status >= 500) throw new Error(`${site} answered ${status}`);
}

const OPEN_SITES_KEY = 'web-sessions';

let openSites: Promise<Set<string>> | undefined;

/** The sites with a web session, stored because the system may end the app at any time. */
const readOpenSites = () =>
  (openSites ??= getStorageData<string[]>(OPEN_SITES_KEY)
    // Without the list a sign-out still has the device to end.
    .catch(() => null)
    .then((sites) => new Set(asList(sites))));

async function changeOpenSites(change: (sites: Set<string>) => void) {
  const sites = await readOpenSites();
  change(sites);
  await setStorageData(OPEN_SITES_KEY, [...sites]);
}

/** The sites with an open session. Ending one sends the authorization, so only trusted ones. */
export const getOpenSites = async (communities: Community[]) =>
  [...(await readOpenSites())].filter((site) => isTrustedUrl(site, communities));

/** All pages of a site share its session. */
const pageCounts = new Map<string, number>();

/** Time-out for ending a session. */
const TIME_LIMIT_MS = 2000;

let lastEnd: Promise<unknown> = Promise.resolve();

/**
 * Gives what a page needs to open its session, and the function that closes the page. Closing the
 * last page of a site ends the session there, without keeping the member waiting when the network
 * is down.
 */
export function openWebSession(pageUrl: string) {
  const site = new URL(pageUrl).origin;
  pageCounts.set(site, (pageCounts.get(site) ?? 0) + 1);

  const prepare = async () => {
    // Avoids a race condition: a request that ends the former session would end the new one, too.
    await lastEnd;
    const { Authorization = '' } = (await getBaseConfig(true)).headers;
    // Storing may fail on a full device; the page opens all the same.
    if (Authorization) changeOpenSites((sites) => sites.add(site)).catch(() => {});
    return Authorization;
  };
  const authorization = prepare();

  const end = async () => {
    const others = pageCounts.get(site)! - 1;
    pageCounts.set(site, others);
    const known = await authorization;
    if (others > 0 || !known) return;
    await endWebSession(site, known);
    await changeOpenSites((sites) => sites.delete(site));
  };
  let ending: Promise<void> | undefined;
  const close = () => {
    if (!ending) {
      const warn = (error: unknown) => console.warn('The web session could not be ended:', error);
      ending = settleWithin(TIME_LIMIT_MS, end().catch(warn));
      lastEnd = ending;
    }
    return ending;
  };
  return { authorization, close };
}
