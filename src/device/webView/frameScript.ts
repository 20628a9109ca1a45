/**
 * In a browser a web view is a frame. Its scripts travel in the frame's name as the JSON text of
 * this record, since the name outlives every navigation inside the frame.
 */
export type FrameScripts = {
  /** Runs before the page's own content. */
  before?: string;
  /** Runs once the page is parsed, before its load event. */
  after?: string;
};

/** What a page posted to the web view that holds it. */
export type FrameMessage = {
  kovaloWebView: true;
  text: string;
  /** Address of the page that posted. */
  url: string;
};

/** Stands first in every framed page: runs the scripts and gives the page its message channel. */
export const frameScript = `(function () {
  if (window.parent === window) return;
  window.ReactNativeWebView = {
    postMessage: function (text) {
      var message = { kovaloWebView: true, text: String(text), url: window.location.href };
      window.parent.postMessage(message, '*');
    },
  };
  var scripts = {};
  try { scripts = JSON.parse(window.name) || {}; } catch (error) { return; }
  var run = function (script) {
    try { if (script) (0, eval)(script); } catch (error) { console.error(error); }
  };
  run(scripts.before);
  document.addEventListener('DOMContentLoaded', function () { run(scripts.after); });
})();`;
