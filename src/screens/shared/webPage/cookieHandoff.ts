import { getSessionHeaders, getWebSessionUrl } from '@/data/session/webSession';

import { postToApp } from './pageScripts';

/** Tells the platform's pages where they run. Pages of other sites lack the object `webview`. */
export const flagsScript = `
  if (window.webview) {
    webview.isComingFromMobileAppAuthenticated = true;
    webview.isInsideMobileWebview = true;
  }`;

/**
 * Pages keep drafts of their own, and signing out of the app doesn't reach them: who comes next must
 * not find them. `afterwards` is page script that runs when there was somebody else.
 */
export function forgetFormerUser(userId?: number, afterwards = '') {
  if (userId === undefined) return '';
  return `try {
    var user = localStorage.getItem('app-user');
    var isOther = user && user !== '${userId}';
    if (isOther) localStorage.clear();
    localStorage.setItem('app-user', '${userId}');
    if (isOther) { ${afterwards} }
  } catch (error) {}`;
}

/**
 * Opens the session from inside a page of the same host. Only the page at the session's own address
 * gets this script: the scripts of any other could replace `fetch` and keep the authorization.
 * A former user's session is ended first, or the page would go on with it when no new one is given.
 * The strict mode keeps a function's text, with all that stands in it, from whomever it calls.
 */
export function getHandoffScript(pageUrl: string, authorization: string, userId?: number) {
  const url = getWebSessionUrl(pageUrl);
  return `'use strict';
    if (location.origin === ${JSON.stringify(new URL(url).origin)}) {
      var ask = function (method) {
        return fetch(${JSON.stringify(url)}, {
          method: method,
          headers: ${JSON.stringify(getSessionHeaders(authorization))},
        });
      };
      var ending;
      ${forgetFormerUser(userId, "ending = ask('DELETE');")}
      var open = function () { return ask('POST'); };
      (ending ? ending.then(open) : open()).then(
        function () { ${postToApp('{ type: "COOKIES" }')} },
        function () { ${postToApp('{ type: "FAIL" }')} }
      );
    }
    ${flagsScript}`;
}
