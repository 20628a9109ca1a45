/** What a web view runs in the pages that it shows. */
export type PageScripts = { before: string; after: string };

export const frameName = (scripts: PageScripts) => JSON.stringify({ kovaloWebView: scripts });

const start = `function () {
  var name = window.name;
  var scripts;
  try { scripts = JSON.parse(name).kovaloWebView; } catch (error) {}
  if (!scripts || parent === window) return;
  window.name = '';
  navigation.addEventListener('navigate', function (event) {
    if (new URL(event.destination.url).origin === location.origin) window.name = name;
  });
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
  send({ isStart: true, canGoBack: navigation.canGoBack });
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
