import { onPageLoad } from '@/device/webView/onPageLoad';

/** Page script that posts a message to the app; `message` is an expression of the page. */
export const postToApp = (message: string) =>
  `window.ReactNativeWebView.postMessage(JSON.stringify(${message}));`;

/** What a page says with `reportTyping`. */
export const OPENED = 'OPENED';
export const TYPED = 'TYPED';
export const SENT = 'SENT';
export const ANSWERED = 'ANSWERED';

/** Time-out of the app's own requests: then the words are the member's again. */
const LOCK_LIMIT_MS = 30_000;

/** A page may check what it is about to send. */
const PREPARING_MS = 500;

/** A card is checked by its own firm before the page sends the payment. */
const CHECKING_CARD_MS = 5000;

/** What a text consists of besides its words, without the parts that editors add for themselves. */
const CONTENT = '*:not(br, div, span, button, img:not([src]))';

const HANDED_ON = 'kovalo-handed-on';

/** Page script for when a text is sent or saved: the page may empty its editor from then on. */
export const noteHandedOn = `document.dispatchEvent(new Event('${HANDED_ON}'));`;

/**
 * Many editors put in by themselves what is pasted, cut or chosen in a toolbar, and no browser tells
 * of that: so what stands in them is compared. It counts from the member's first touch on, since a
 * page fills its editor, and until the text is sent, since a page may empty it then.
 */
const reportEdits = `
  var written = null;
  var read = function () {
    var editors = document.querySelectorAll('[contenteditable]:not([contenteditable=false])');
    return Array.from(editors, function (editor) {
      var parts = Array.from(editor.querySelectorAll('${CONTENT}'), function (part) {
        return part.tagName;
      });
      return editor.textContent + parts;
    }).join();
  };
  ['pointerdown', 'keydown', 'paste', 'cut', 'drop'].forEach(function (act) {
    document.addEventListener(act, function (event) {
      if (event.isTrusted) written = read();
    }, true);
  });
  document.addEventListener('${HANDED_ON}', function () { written = null; });
  new MutationObserver(function () {
    if (written === null) return;
    var now = read();
    if (now === written) return;
    written = now;
    ${postToApp(`{ type: '${TYPED}' }`)}
  }).observe(document, { childList: true, characterData: true, subtree: true });`;

/**
 * Page script that tells the app of whatever the member types or chooses, and of what is sent. Until
 * a form is answered nothing can be typed that would not be in it, as far as the page's request can be
 * seen. What the page only reads meanwhile locks nothing, and neither does what it sends after a tap:
 * that may save the text, but as well count the tap on a tool, after which the member types on.
 */
export const reportTyping = reportForm('document.body.inert = isLocked;', PREPARING_MS);

/** The same for a checkout, where the bank may ask for a confirmation while the payment is sent. */
export const reportPaying = reportForm('', CHECKING_CARD_MS);

function reportForm(lock: string, preparingMs: number) {
  return `
  ${postToApp(`{ type: '${OPENED}' }`)}
  (function () {${reportEdits}})();
  document.addEventListener('input', function (event) {
    if (event.isTrusted) { ${postToApp(`{ type: '${TYPED}' }`)} }
  }, true);
  (function () {
    var submitted = -Infinity;
    var tapped = -Infinity;
    var running = 0;
    var limit;
    var isFresh = function (time) { return performance.now() - time < ${preparingMs}; };
    var lock = function (isLocked) { ${lock} };
    document.addEventListener('submit', function () {
      submitted = performance.now();
      ${noteHandedOn}
      ${postToApp(`{ type: '${SENT}' }`)}
    }, true);
    document.addEventListener('click', function (event) {
      var button = event.target.closest('button, [role=button], [type=button]');
      if (event.isTrusted && button) tapped = performance.now();
    }, true);
    var follow = function (method, address, whenAnswered) {
      if (/^(GET|HEAD)$/i.test(method || 'GET')) return;
      if (isFresh(submitted)) {
        lock(true);
        clearTimeout(limit);
        limit = setTimeout(lock, ${LOCK_LIMIT_MS}, false);
      } else {
        if (!isFresh(tapped) || new URL(address, location.href).origin !== location.origin) return;
        ${postToApp(`{ type: '${SENT}' }`)}
      }
      running++;
      whenAnswered(function () {
        running--;
        if (running > 0) return;
        clearTimeout(limit);
        lock(false);
        ${postToApp(`{ type: '${ANSWERED}' }`)}
      });
    };
    var request = window.fetch;
    window.fetch = function (target, options) {
      var answer = request.apply(window, arguments);
      var method = (options && options.method) || (target && target.method);
      follow(method, (target && target.url) || target, function (end) { answer.then(end, end); });
      return answer;
    };
    var older = XMLHttpRequest.prototype;
    var open = older.open;
    var send = older.send;
    var targets = new WeakMap();
    older.open = function (method, address) {
      targets.set(this, [method, address]);
      return open.apply(this, arguments);
    };
    older.send = function () {
      var sent = this;
      var target = targets.get(sent) || [];
      follow(target[0], target[1], function (end) {
        sent.addEventListener('loadend', end, { once: true });
      });
      return send.apply(sent, arguments);
    };
  })();`;
}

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
