import { getDomainFromUrl } from '@/utils/links/webOrigin';
import { settleWithin } from '@/utils/settleWithin';

import { postToApp } from './pageScripts';

/** Trades the app's authorization for a session of the web pages on the same host. */
export const getWebSessionUrl = (pageUrl: string) =>
  `${getDomainFromUrl(pageUrl)}/api/mobile/v1/cookies`;

const getSessionHeaders = (authorization: string) => ({
  Authorization: authorization,
  'Content-Type': 'application/json',
  Accept: 'application/json',
});

/** Tells the platform's pages where they run. Pages of other sites lack the object `webview`. */
const setFlags = `
  if (window.webview) {
    webview.isComingFromMobileAppAuthenticated = true;
    webview.isInsideMobileWebview = true;
  }`;

/**
 * The script that runs before the content of each page: with an authorization, a page of the
 * target's own origin opens the session and then the target. The strict function keeps the
 * authorization from the scripts of the pages, which are of any site.
 */
export function getHandoffScript(pageUrl: string, authorization?: string) {
  const handOff = authorization
    ? `if (location.origin === ${JSON.stringify(getDomainFromUrl(pageUrl))}) {
        fetch(${JSON.stringify(getWebSessionUrl(pageUrl))}, {
          method: 'POST',
          headers: ${JSON.stringify(getSessionHeaders(authorization))},
        }).then(function () {
          ${postToApp('{ type: "COOKIES" }')}
          location.href = ${JSON.stringify(pageUrl)};
        }, function () {
          ${postToApp('{ type: "FAIL" }')}
        });
      }`
    : '';
  return `(function () { 'use strict'; ${handOff} ${setFlags} })();`;
}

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
