import { postToApp } from './pageScripts';

/** What a page says with `reportWords`. */
export const WORDS = 'WORDS';

/** Throttle: a long post is read as a whole. */
const REPORTING_MS = 500;

/**
 * Page script that hands over what the member has written, without its looks, while it changes. What
 * stood there before the first touch isn't theirs to lose.
 */
export const reportWords = `
  (function () {
    var stored;
    var timer;
    var read = function () {
      var fields = document.querySelectorAll(
        'textarea, input, [contenteditable]:not([contenteditable=false])');
      return Array.from(fields).filter(function (field) {
        // A picture's caption belongs to the text around it.
        var outer = field.parentElement.closest('[contenteditable]:not([contenteditable=false])');
        return !outer && (field.tagName !== 'INPUT' || field.type === 'text');
      }).map(function (field) {
        return [field, (field.value === undefined ? field.innerText : field.value).trim()];
      });
    };
    var report = function () {
      timer = undefined;
      var texts = read().filter(function (entry) {
        return entry[1] && stored.get(entry[0]) !== entry[1];
      });
      var text = texts.map(function (entry) { return entry[1]; }).join('\\n\\n');
      ${postToApp(`{ type: '${WORDS}', text: text }`)}
    };
    var note = function () { if (stored && !timer) timer = setTimeout(report, ${REPORTING_MS}); };
    ['pointerdown', 'keydown', 'focusin'].forEach(function (act) {
      document.addEventListener(act, function () { stored = stored || new Map(read()); }, true);
    });
    document.addEventListener('input', note, true);
    new MutationObserver(note).observe(document, {
      childList: true, characterData: true, subtree: true
    });
  })();`;
