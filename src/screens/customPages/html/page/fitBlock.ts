/*
 * Runs inside the page of a block and talks to the app through tellApp. It gives the page's
 * scripts two functions for leaving the block, then reports whether the page is a single frame,
 * early and again at load, when frames and videos are sized too. It has to be called before
 * DOMContentLoaded, or its listeners miss their events.
 */
import { tellApp } from '@/device/webView/page/tellApp';
import { addViewport } from '@/richText/view/embeds/page/fitPage';
import { watchContent } from '@/richText/view/embeds/page/watchContent';

import { reportOnlyFrame } from './reportOnlyFrame';

const REPORT_DELAY_MS = 200;

/** Fits a page into its block and reports its height, unless it is a single frame. */
export function fitBlock(isVideo: boolean) {
  Object.assign(window, {
    navigateToOrphanedScreen: (screenId: unknown) =>
      tellApp({ type: 'navigate-to-orphaned-screen', screenId }),
    navigateToUrl: (url: unknown) => tellApp({ type: 'navigate-to-url', url }),
  });
  document.addEventListener('DOMContentLoaded', reportOnlyFrame);
  window.addEventListener('load', () => {
    // Asked again now that the page is whole.
    const isSingle = reportOnlyFrame();
    addViewport('width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0');
    for (const frame of document.querySelectorAll('iframe')) {
      // Added to the frame's own inline style, not put in its place: a height given there stays,
      // while width and border are overruled.
      frame.style.cssText += `; width: 100%; border: none; padding: 0; margin: 0; display: block;
        ${isVideo ? 'aspect-ratio: 16/9;' : ''}`;
      // A video frame does not scroll, even when it is the only thing on the page.
      frame.scrolling = isSingle && !isVideo ? 'yes' : 'no';
      frame.frameBorder = '0';
      frame.allowFullscreen = true;
    }
    for (const video of document.querySelectorAll('video')) {
      video.style.cssText += '; width: 100%; max-width: 100%; display: block;';
      video.playsInline = true;
    }
    // The app gives a single frame the height of the container, so there is nothing to measure.
    if (!isSingle) watchContent(REPORT_DELAY_MS);
  });
}
