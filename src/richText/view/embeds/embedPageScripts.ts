import { PAGE_FUNCTIONS } from './pageFunctions';

/** Has to wait until the page stands: its first frame is the embedded content. */
export const styleFrameScript = (aspectRatio: number) => `(function () {
  var frame = document.querySelector('iframe');
  if (frame) frame.style.cssText = 'width: 100%; aspect-ratio: ${aspectRatio}; border: none;';
})();`;

/** Fits a page with embedded content to the phone's width and reports its height. */
export const embedPageScript = (reportDelay: number) => `(function () {
${PAGE_FUNCTIONS}
  addViewport(
    'width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no'
  );
  var frame = document.querySelector('iframe');
  if (!frame) return;
  post({ type: 'iframe' });
  frame.setAttribute('scrolling', 'no');
  watchContent(${reportDelay});
  var video = document.querySelector('video');
  if (video) playAnonymously(video);
})();`;
