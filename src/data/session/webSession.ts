import { settleWithin } from '@/utils/settleWithin';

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
  }).catch((error) => console.warn('The web session could not be ended:', error));
  await settleWithin(TIME_LIMIT_MS, request);
}
