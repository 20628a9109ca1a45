import { postToApp } from '@/screens/shared/webPage/pageScripts';

/** How long a page takes until it can change its appearance. */
const SETTLING_MS = 600;

/**
 * Page script that has the page tell the app when it calls `webview[name]`. `message` is an expression
 * of the page, which finds there as `saved` what the page hands over.
 */
export const hook = (name: string, message: string) => `
  if (window.webview) webview.${name} = function (saved) { ${postToApp(message)} };`;

/** Page script that gives the page the app's look. */
export const setAppearance = (isDark: boolean) => `
  setTimeout(function () {
    if (window.webview && webview.setAppearance) webview.setAppearance('${isDark ? 'dark' : 'light'}');
  }, ${SETTLING_MS});`;

/** Page script against zooming: the page scrolls inside, and a zoomed one would lose its buttons. */
export const fixedViewport = `
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
  document.head.appendChild(viewport);`;

/** Page script that keeps the page's address, in which the token stands, from all other sites. */
export const withoutReferrer = `
  var policy = document.createElement('meta');
  policy.name = 'referrer';
  policy.content = 'same-origin';
  (document.head || document.documentElement).appendChild(policy);`;
