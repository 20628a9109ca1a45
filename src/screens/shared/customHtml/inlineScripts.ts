import { PAGE_FUNCTIONS } from '@/richText/view/embeds/pageFunctions';

import { SYSTEM_FONTS } from './htmlDocument';
import { getDarkModeScript } from './pageScripts';

/** Embeds draw late; measuring them at once would show every step. */
const EMBED_REPORT_DELAY_MS = 1000;

const getBaseStyle = (colorStyle: string) => `* { box-sizing: border-box; }
  ${colorStyle}
  html { font-family: ${SYSTEM_FONTS}; }
  /* Without a document type, a body of no height of its own is as high as its view. */
  html, body { margin: 0; padding: 0; width: 100%; height: max-content; overflow: hidden; }
  body { position: relative; }`;

type InlinePage = { html: string; isVideo: boolean; isDark: boolean; colorStyle: string };

/** Fits a page into the body of a post and reports its height. */
export const getInlinePageScript = ({
  html,
  isVideo,
  isDark,
  colorStyle,
}: InlinePage) => `(function () {
${PAGE_FUNCTIONS}
  addStyle(${JSON.stringify(getBaseStyle(colorStyle))});
  addViewport('width=device-width');
  ${getDarkModeScript(isDark)}
  var frame = document.querySelector('iframe');
  if (frame) {
    ${isVideo ? "frame.style.cssText = 'width: 100%; aspect-ratio: 16/9; border: none;';" : ''}
    frame.setAttribute('scrolling', 'no');
  }
  watchContent(${html.includes('embed') ? EMBED_REPORT_DELAY_MS : 0});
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
