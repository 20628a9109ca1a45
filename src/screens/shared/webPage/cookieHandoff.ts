import { settleWithin } from '@/utils/settleWithin';

import { postToApp } from './pageScripts';

/** Trades the app's authorization for a session of the web pages on the same host. */
export const getWebSessionUrl = (pageUrl: string) =>
  new URL('/api/mobile/v1/cookies', pageUrl).href;

const getSessionHeaders = (authorization: string) => ({
  Authorization: authorization,
  'Content-Type': 'application/json',
  Accept: 'application/json',
});

/** Tells the platform's pages where they run. Pages of other sites lack the object `webview`. */
export const flagsScript = `
  if (window.webview) {
    webview.isComingFromMobileAppAuthenticated = true;
    webview.isInsideMobileWebview = true;
  }`;

/**
 * Opens the session from inside a page of the same host. Only the page at the session's own address
 * gets this script: the scripts of any other could replace `fetch` and keep the authorization.
 * The strict mode keeps a function's text, with all that stands in it, from whomever it calls.
 */
export function getHandoffScript(pageUrl: string, authorization: string) {
  const url = getWebSessionUrl(pageUrl);
  return `'use strict';
    if (location.origin === ${JSON.stringify(new URL(url).origin)}) {
      fetch(${JSON.stringify(url)}, {
        method: 'POST',
        headers: ${JSON.stringify(getSessionHeaders(authorization))},
      }).then(
        function () { ${postToApp('{ type: "COOKIES" }')} },
        function () { ${postToApp('{ type: "FAIL" }')} }
      );
    }
    ${flagsScript}`;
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
