import { tellApp } from '@/device/webView/page/tellApp';

import { addViewport, playAnonymously } from './fitPage';
import { watchContent } from './watchContent';

/** Fits a page with embedded content to the phone's width and reports its height. */
export function fitEmbed(reportDelay: number) {
  addViewport(
    'width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no',
  );
  const frame = document.querySelector('iframe');
  if (!frame) return;
  tellApp({ type: 'iframe' });
  frame.scrolling = 'no';
  watchContent(reportDelay);
  const video = document.querySelector('video');
  if (video) playAnonymously(video);
}

/** Has to wait until the page stands: its first frame is the embedded content. */
export function styleFrame(aspectRatio: number) {
  const frame = document.querySelector('iframe');
  if (frame) frame.style.cssText = `width: 100%; aspect-ratio: ${aspectRatio}; border: none;`;
}
