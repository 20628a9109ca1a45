/** What a web view runs in the pages that it shows. */
export type PageScripts = { before: string; after: string };

export const frameName = (scripts: PageScripts) => JSON.stringify({ kovaloWebView: scripts });

const start = `function (scripts) {
  var name = window.name;
  if (!scripts) {
    try { scripts = JSON.parse(name).kovaloWebView; } catch (error) {}
    if (!scripts || parent === window) return;
    window.name = '';
    navigation.addEventListener('navigate', function (event) {
      if (new URL(event.destination.url).origin === location.origin) window.name = name;
    });
  }
  function send(message) {
    parent.postMessage(Object.assign({ kovaloWebView: true, url: location.href }, message), '*');
  }
  function run(script) {
    try { (0, eval)(script); } catch (error) { console.error(error); }
  }
  function runWrapped(script) { run('(function () {\\n' + script + '\\n})()'); }
  window.ReactNativeWebView = {
    postMessage: function (text) { send({ text: String(text) }); }
  };
  window.addEventListener('message', function (event) {
    if (event.source !== parent || !event.data || !event.data.kovaloWebView) return;
    if (event.data.name) name = event.data.name;
    if (event.data.script) run(event.data.script);
    if (event.data.isBack && navigation.canGoBack) {
      window.name = name;
      history.back();
    }
  });
  send({ isStart: true, canGoBack: Boolean(window.navigation && navigation.canGoBack) });
  runWrapped(scripts.before);
  document.addEventListener('DOMContentLoaded', function () { runWrapped(scripts.after); });
}`;

/**
 * The script with which every page of the platform starts, so that a browser's frame can serve it
 * as a web view: it runs the view's scripts and offers `ReactNativeWebView`. The scripts come in the
 * frame's name, which outlives the page. They may hold the session, so only pages of the same origin
 * get to see them.
 */
export const frameScript = `(${start})()`;

/**
 * An HTML string has no history, and many sites refuse frames: the app decides where a link opens. Only
 * this script knows the secret, and it believes only a finger: the page's own scripts can click, too.
 */
const askForLinks = `function (secret) {
  'use strict';
  var app = parent;
  addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link || event.defaultPrevented || link.isContentEditable) return;
    if (!/^https?:/.test(link.href) || link.hasAttribute('download')) return;
    event.preventDefault();
    // Its base address would make a link to a part of the page one to another page.
    if (link.getAttribute('href')[0] === '#') { location.hash = link.hash; return; }
    app.postMessage({
      kovaloWebView: true,
      url: location.href,
      link: link.href,
      tap: event.isTrusted ? secret : ''
    }, '*');
  });
}`;

/**
 * The same for an HTML string, which brings its scripts along. They leave the page at once, with the
 * secret in them.
 */
export const frameScriptWith = (scripts: PageScripts, tapSecret: string) =>
  `(${start})(${JSON.stringify(scripts).replaceAll('<', '\\u003c')});
  (${askForLinks})(${JSON.stringify(tapSecret)});
  document.currentScript.remove();`;

/**
 * The page in which an HTML string is written. An address with all of the HTML in it would make each
 * message of the page wait for milliseconds. Scripts may still come that were meant for the page that
 * stood here before.
 */
export const emptyPage = `<script>
  window.addEventListener('load', function () {
    parent.postMessage({ kovaloWebView: true, url: location.href, isEmpty: true }, '*');
  });
  window.addEventListener('message', function (event) {
    if (event.source !== parent || !event.data || !event.data.kovaloWebView) return;
    if (!event.data.html) return;
    document.open();
    document.write(event.data.html);
    document.close();
  });
</script>`;
