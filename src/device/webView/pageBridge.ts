/** What a web view runs in the pages that it shows. */
export type PageScripts = { before: string; after: string };

export const frameName = (scripts: PageScripts) => JSON.stringify({ kovaloWebView: scripts });

/**
 * The element with which a page starts so that a frame can serve it as a web view: it runs the
 * view's scripts and offers `ReactNativeWebView`. An HTML string brings its scripts; a page that the
 * platform serves finds them in the frame's name. The name outlives the page, and the scripts may
 * hold the session, so only pages of the same origin get to see it.
 */
export const pageBridge = (scripts?: PageScripts) =>
  `<script>(${bridge})(${JSON.stringify(scripts ?? null).replaceAll('<', '\\u003c')})</script>`;

const bridge = `function (scripts) {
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
  window.ReactNativeWebView = {
    postMessage: function (text) { send({ text: String(text) }); }
  };
  window.addEventListener('message', function (event) {
    if (event.source !== parent || !event.data || !event.data.kovaloWebView) return;
    if (event.data.name) name = event.data.name;
    if (event.data.script) run(event.data.script);
  });
  send({ isStart: true, canGoBack: navigation.canGoBack });
  run(scripts.before);
  window.addEventListener('load', function () { run(scripts.after); });
}`;
