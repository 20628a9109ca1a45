import { ABILITIES, FREEDOMS, type HtmlFrame } from './htmlFrame';

/** What the page around a frame tells the app. */
export type HostMessage = {
  /** The frame shows the HTML that it was given, and not a page that this led to. */
  isOwn: boolean;
  isLoaded?: boolean;
  text?: string;
  link?: string;
  tap?: string;
};

/** By then the request that a frame has begun with is on its way. */
const OWN_REQUEST_MS = 200;

/**
 * Tells the page around the frame which frames the HTML has. That one asks for their pages once more:
 * players refuse to play for an embedding page without an address.
 */
export const reportFrames = `(function () {
  'use strict';
  var app = parent;
  new MutationObserver(function () {
    document.querySelectorAll('iframe[src]').forEach(function (frame) {
      if (frame.askedFor === frame.src || !/^https?:/.test(frame.src)) return;
      frame.askedFor = frame.src;
      for (var index = 0; index < window.length; index += 1) {
        if (window[index] !== frame.contentWindow) continue;
        app.postMessage({ kovaloWebView: true, frame: { index: index, src: frame.src } }, '*');
      }
    });
  }).observe(document, { subtree: true, childList: true, attributes: true, attributeFilter: ['src'] });
})();`;

const hold = `function (given) {
  var frame = document.createElement('iframe');
  var isWritten = false;
  function send(message) {
    frame.contentWindow.postMessage(Object.assign({ kovaloWebView: true }, message), '*');
  }
  function tell(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  window.runInFrame = function (script) { send({ script: script }); };
  window.addEventListener('message', function (event) {
    var data = event.data;
    if (event.source !== frame.contentWindow || !data || data.kovaloWebView !== true) return;
    if (data.frame) {
      var inner = /^https?:/.test(data.frame.src) && frame.contentWindow[data.frame.index];
      // The frame's own request would take the place of this one, if it came later.
      setTimeout(function () { if (inner) inner.location.replace(data.frame.src); }, given.delay);
      return;
    }
    var isOwn = String(data.url).split('#')[0] === given.address;
    if (!data.isEmpty) tell({ isOwn: isOwn, text: data.text, link: data.link, tap: data.tap });
    else if (isOwn && !isWritten) {
      isWritten = true;
      send({ html: given.html });
    }
  });
  frame.addEventListener('load', function () {
    if (isWritten) tell({ isOwn: true, isLoaded: true });
  });
  frame.setAttribute('sandbox', given.freedoms);
  frame.setAttribute('allow', given.abilities);
  if (!given.canScroll) frame.setAttribute('scrolling', 'no');
  frame.src = given.address;
  document.body.appendChild(frame);
}`;

/** The page that a phone's web view loads under the platform's address: nothing of others runs in it. */
export function getHostPage({ address, html }: HtmlFrame, canScroll: boolean) {
  const given = {
    address,
    html,
    canScroll,
    freedoms: FREEDOMS,
    abilities: ABILITIES,
    delay: OWN_REQUEST_MS,
  };
  return `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
<style>
  html, body { height: 100%; margin: 0; overflow: hidden; background: transparent; }
  iframe { display: block; width: 100%; height: 100%; border: 0; }
</style></head>
<body><script>(${hold})(${JSON.stringify(given).replaceAll('<', '\\u003c')})</script></body></html>`;
}
