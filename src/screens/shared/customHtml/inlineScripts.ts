import { getDarkModeScript, HEIGHT_FUNCTIONS } from './pageScripts';

/** Embeds draw late; measuring them at once would show every step. */
const EMBED_REPORT_DELAY_MS = 1000;

type InlinePage = { html: string; isVideo: boolean; isDark: boolean };

/** Fits a page into the body of a post and reports its height. */
export const getInlinePageScript = ({ html, isVideo, isDark }: InlinePage) => `(function () {
${HEIGHT_FUNCTIONS}
  addStyle('* { box-sizing: border-box; } ' +
    'html, body { margin: 0; padding: 0; width: 100%; overflow: hidden; } ' +
    'body { position: relative; min-height: 100%; }');
  addViewport('width=device-width');
  ${getDarkModeScript(isDark)}
  var frame = document.querySelector('iframe');
  if (frame) {
    ${isVideo ? "frame.style.cssText = 'width: 100%; aspect-ratio: 16/9; border: none;';" : ''}
    frame.setAttribute('scrolling', 'no');
  }
  watchHeight(${html.includes('embed') ? EMBED_REPORT_DELAY_MS : 0});
  var video = document.querySelector('video');
  if (video) playAnonymously(video);
  window.onHeightChange = function (form) {
    var values = { documentHeight: form.height, documentScrollHeight: form.height };
    post({ type: 'typeform-height', values: values });
  };
})();`;

/** A live form tells its height only when it is asked to. */
export const withFormHeight = (html: string) =>
  html.includes('data-tf-live')
    ? html.replace('></div>', ' data-tf-on-height-changed="onHeightChange"></div>')
    : html;
