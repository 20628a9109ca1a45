import { tellApp } from '@/device/webView/page/tellApp';
import { addStyle, addViewport, playAnonymously } from '@/richText/view/embeds/page/fitPage';
import { watchContent } from '@/richText/view/embeds/page/watchContent';

import { SYSTEM_FONTS } from '../systemFonts';

/** Embeds draw late; measuring them at once would show every step. */
const EMBED_REPORT_DELAY_MS = 1000;

const STYLE = `* { box-sizing: border-box; }
  html { font-family: ${SYSTEM_FONTS}; }
  /* Without a document type, a body of no height of its own is as high as its view. */
  html, body { margin: 0; padding: 0; width: 100%; height: max-content; overflow: hidden; }
  body { position: relative; }`;

/** Fits a page into the body of a post and reports its height. */
export function fitInline(isVideo: boolean, isEmbed: boolean) {
  Object.assign(window, {
    onHeightChange({ height }: { height: number }) {
      const values = { documentHeight: height, documentScrollHeight: height };
      tellApp({ type: 'typeform-height', values });
    },
  });
  document.addEventListener('DOMContentLoaded', () => {
    addStyle(STYLE);
    addViewport('width=device-width');
    fitFrame(isVideo);
    watchContent(isEmbed ? EMBED_REPORT_DELAY_MS : 0);
    const video = document.querySelector('video');
    if (video) playAnonymously(video);
  });
  // Some scripts of the page add their frames late.
  window.addEventListener('load', () => fitFrame(isVideo));
}

function fitFrame(isVideo: boolean) {
  const frame = document.querySelector('iframe');
  if (!frame) return;
  if (isVideo) frame.style.cssText = 'width: 100%; aspect-ratio: 16/9; border: none;';
  frame.scrolling = 'no';
}
