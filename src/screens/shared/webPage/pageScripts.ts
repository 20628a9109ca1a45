import { onPageLoad } from '@/device/webView/onPageLoad';

/** Page script that posts a message to the app; `message` is an expression of the page. */
export const postToApp = (message: string) =>
  `window.ReactNativeWebView.postMessage(JSON.stringify(${message}));`;

/** What a page says with `reportTyping`. */
export const OPENED = 'OPENED';
export const TYPED = 'TYPED';

/**
 * Page script that tells the app when a page opens, and of whatever the member types there. Many editors
 * put in by themselves what is pasted, cut or dropped, and no browser calls that input.
 */
export const reportTyping = `
  ${postToApp(`{ type: '${OPENED}' }`)}
  ['input', 'paste', 'cut', 'drop'].forEach(function (act) {
    document.addEventListener(act, function (event) {
      if (event.isTrusted) { ${postToApp(`{ type: '${TYPED}' }`)} }
    }, true);
  });`;

/** Page script that hides the parts which lead out of the page, such as its own back link. */
export const hideOnLoad = (...ids: string[]) =>
  onPageLoad(`${JSON.stringify(ids)}.forEach(function (id) {
    var element = document.getElementById(id);
    if (element) element.style.display = 'none';
  });`);

/**
 * Page script that fills in the address of whoever the profile page is for. Any site may load in
 * a web view, but only the site of `pageUrl` learns the address: it stands behind the test, and the
 * script that this one is part of has to be strict, so that no function gives its text away.
 */
export const fillEmailOnLoad = (email: string, pageUrl: string) => `
  if (location.origin === ${JSON.stringify(new URL(pageUrl).origin)}) {
    ${onPageLoad(`
      var field = document.querySelector('[data-testid="user_email"]');
      if (field) field.value = ${JSON.stringify(email)};`)}
  }`;
