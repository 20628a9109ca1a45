/*
 * Runs inside the page of the sheet, in one of two ways. A fragment gets styles, sized frames and
 * videos, and reports what it is and how high it is; a whole document only has its frames adjusted
 * and reports nothing. Both wait for load, so they must be called before that event.
 */
import { addStyle, addViewport, playAnonymously } from '@/richText/view/embeds/page/fitPage';
import { reportHeight, watchContent } from '@/richText/view/embeds/page/watchContent';

import { SYSTEM_FONTS } from '../systemFonts';
import { reportOnlyFrame } from './reportOnlyFrame';

const REPORT_DELAY_MS = 200;

const STYLE = `* { box-sizing: border-box; }
  body { margin: 0; padding: 10px; font-family: ${SYSTEM_FONTS}; line-height: 1.5; }
  img, video { max-width: 100%; height: auto; }
  iframe { max-width: 100%; border: none; }`;

/** Fits a page into the sheet and reports its height. */
export function fitSheet(hasLiveEvent: boolean) {
  document.addEventListener('DOMContentLoaded', reportOnlyFrame);
  window.addEventListener('load', () => {
    addViewport('width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0');
    addStyle(STYLE);
    for (const frame of document.querySelectorAll('iframe')) {
      // The height attribute is taken as pixels, so "400" gives 400px; without one the height is
      // auto. A live event gets 300px whatever its attribute says.
      const height = frame.height ? `${frame.height}px` : 'auto';
      // Replaces the whole inline style of the frame, so any size the page set there is gone.
      frame.style.cssText = `width: 100%; border: none; padding: 0; margin: 0; display: block;
        height: ${hasLiveEvent ? '300px' : height}`;
    }
    for (const container of document.querySelectorAll<HTMLElement>('.embed-container')) {
      Object.assign(container.style, { height: '300px', minHeight: '300px', overflow: 'visible' });
    }
    for (const video of document.querySelectorAll('video')) {
      video.style.cssText = 'width: 100%; max-width: 100%; display: block;';
      video.playsInline = true;
      playAnonymously(video);
    }
    // Reported after the styling, so that the heights include it. The kind of page goes first,
    // because the app drops heights while it takes the page for a single frame.
    reportOnlyFrame();
    reportHeight();
    watchContent(REPORT_DELAY_MS);
  });
}

/** All that a whole document needs: it has its own looks, and fills the sheet. */
export function fitWholeDocument() {
  window.addEventListener('load', () => {
    for (const frame of document.querySelectorAll('iframe')) {
      Object.assign(frame.style, { width: '100%', border: 'none' });
      frame.frameBorder = '0';
      frame.allowFullscreen = true;
    }
  });
}
