import { onPageLoad } from '@/device/webView/onPageLoad';

/** Page script that posts a message to the app; `message` is an expression of the page. */
export const postToApp = (message: string) =>
  `window.ReactNativeWebView.postMessage(JSON.stringify(${message}));`;

/** What a page says with `reportTyping`. */
export const TYPED = 'TYPED';
export const SENT = 'SENT';
export const ANSWERED = 'ANSWERED';

/** Time-out of the app's own requests: then the words are the member's again. */
const LOCK_LIMIT_MS = 30_000;

/** A page may check the form before it sends it, and refuse it by itself. */
const QUIET_MS = 500;

/**
 * Page script that tells the app of whatever the member types or chooses, and of a form that is sent.
 * From then on until the page has been answered nothing can be typed, as it would not be saved.
 */
export const reportTyping = `
  document.addEventListener('input', function (event) {
    if (event.isTrusted) { ${postToApp(`{ type: '${TYPED}' }`)} }
  }, true);
  (function () {
    var running = 0;
    var quiet, limit;
    var lock = function (isLocked) { document.body.inert = isLocked; };
    var unlockWhenQuiet = function () {
      clearTimeout(quiet);
      if (running === 0) quiet = setTimeout(function () {
        clearTimeout(limit);
        lock(false);
        ${postToApp(`{ type: '${ANSWERED}' }`)}
      }, ${QUIET_MS});
    };
    document.addEventListener('submit', function () {
      ${postToApp(`{ type: '${SENT}' }`)}
      lock(true);
      clearTimeout(limit);
      limit = setTimeout(lock, ${LOCK_LIMIT_MS}, false);
      unlockWhenQuiet();
    }, true);
    var begin = function () { running++; clearTimeout(quiet); };
    var end = function () { running--; unlockWhenQuiet(); };
    var request = window.fetch;
    window.fetch = function () {
      var answer = request.apply(window, arguments);
      if (document.body.inert) { begin(); answer.then(end, end); }
      return answer;
    };
    var send = XMLHttpRequest.prototype.send;
    XMLHttpRequest.prototype.send = function () {
      if (document.body.inert) { begin(); this.addEventListener('loadend', end); }
      return send.apply(this, arguments);
    };
  })();`;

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
