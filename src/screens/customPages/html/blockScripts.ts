import { PAGE_FUNCTIONS } from '@/richText/view/embeds/pageFunctions';
import {
  CHECK_IFRAME_ONLY,
  getDarkModeScript,
  IS_ONLY_FRAME,
} from '@/screens/shared/customHtml/pageScripts';

const REPORT_DELAY_MS = 200;
const RETRY_MS = 300;

/**
 * The two ways out of a block. A frame inside the page, or a page that a link led to, can post
 * messages as well: only who knows the secret is the block's own document.
 */
export const getLeavingScript = (secret: string) => `(function () {
  function leave(message) {
    message.secret = ${JSON.stringify(secret)};
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  window.navigateToOrphanedScreen = function (screenId) {
    leave({ type: 'navigate-to-orphaned-screen', screenId: screenId });
  };
  window.navigateToUrl = function (url) {
    leave({ type: 'navigate-to-url', url: url });
  };
})();`;

/** The page may not be ready to talk yet; then it is asked once more. */
export const CHECK_EARLY = `(function () {
  function check() { ${CHECK_IFRAME_ONLY} }
  if (window.ReactNativeWebView) return check();
  setTimeout(function () { if (window.ReactNativeWebView) check(); }, ${RETRY_MS});
})();`;

/** Fits a loaded page into its block and reports its height, unless it is a single frame. */
export const getLayoutScript = ({ isDark, isVideo }: { isDark: boolean; isVideo: boolean }) =>
  `(function () {
if (!window.ReactNativeWebView) return console.warn('The page has no way to talk to the app.');
${PAGE_FUNCTIONS}
${IS_ONLY_FRAME}
  // Asked again now that the page is whole.
  var isSingle = isOnlyFrame();
  post({ type: 'iframe-only', isIframeOnly: isSingle });
  addViewport('width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0');
  ${getDarkModeScript(isDark)}
  document.querySelectorAll('iframe').forEach(function (frame) {
    frame.style.cssText += '; width: 100%; border: none; padding: 0; margin: 0; display: block;' +
      ${isVideo ? "'aspect-ratio: 16/9;'" : "''"};
    frame.setAttribute('scrolling', ${isVideo ? "'no'" : "isSingle ? 'yes' : 'no'"});
    frame.setAttribute('frameborder', '0');
    frame.setAttribute('allowfullscreen', 'true');
  });
  document.querySelectorAll('video').forEach(function (video) {
    video.style.cssText += '; width: 100%; max-width: 100%; display: block;';
    video.setAttribute('playsinline', 'true');
  });
  if (!isSingle) watchContent(${REPORT_DELAY_MS});
})();`;
