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

/** The longest that somebody who leaves a page waits for its session to end. */
const TIME_LIMIT_MS = 2000;

/** Ends in any case: without a network the member still has to get out. */
export async function endWebSession(pageUrl: string, authorization: string) {
  if (!authorization) return;
  const request = fetch(getWebSessionUrl(pageUrl), {
    method: 'DELETE',
    headers: getSessionHeaders(authorization),
    credentials: 'include',
  }).then(
    ({ ok }) =>
      ok ? changeOpenSites((sites) => sites.delete(new URL(pageUrl).origin)) : undefined,
    (error) => console.warn('The web session could not be ended:', error),
  );
  await settleWithin(TIME_LIMIT_MS, request);
}

const OPEN_SITES_KEY = 'web-sessions';

let openSites: Promise<Set<string>> | undefined;

/** Where the member has a session. It outlives the app, which the system may end at any time. */
const readOpenSites = () =>
  (openSites ??= getStorageData<string[]>(OPEN_SITES_KEY).then((sites) => new Set(asList(sites))));

async function changeOpenSites(change: (sites: Set<string>) => void) {
  const sites = await readOpenSites();
  change(sites);
  await setStorageData(OPEN_SITES_KEY, [...sites]);
}

/** To be called before a session opens. */
export const rememberWebSession = (pageUrl: string) =>
  changeOpenSites((sites) => sites.add(new URL(pageUrl).origin));

/** Ends the sessions that nobody has ended yet. No other site is told who signs out. */
export async function endWebSessions(authorization: string, communities: Community[]) {
  const sites = [...(await readOpenSites())].filter((site) => isTrustedUrl(site, communities));
  await Promise.all(sites.map((site) => endWebSession(site, authorization)));
}
