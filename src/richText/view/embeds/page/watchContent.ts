import { tellApp } from '@/device/webView/page/tellApp';

import type { HeightReport } from '../heightReport';

export function reportHeight() {
  const root = document.documentElement;
  const { body } = document;
  const isCut = root.scrollHeight > window.innerHeight + 1;
  // Without content there is still a page, which may get some.
  const height = Math.max(1, root.offsetHeight);
  tellApp({
    type: 'height',
    values: {
      // A page is never lower than its view, which says nothing about the content.
      documentHeight: height,
      documentScrollHeight: isCut ? root.scrollHeight : height,
      bodyHeight: body.clientHeight,
      bodyScrollHeight: body.scrollHeight,
    },
  } satisfies HeightReport);
}

/**
 * Reports the height of the content, now and whenever it changes. The app gives the page that height,
 * and with it the page's own idea of a full screen changes. A page that is built on that idea would grow
 * with each report, for ever: it scrolls by itself instead.
 */
export function watchContent(delay: number) {
  const root = document.documentElement;
  const { body } = document;
  let lastHeight = 0;
  let lastWidth = window.innerWidth;
  let lastViewHeight = window.innerHeight;

  const follow = () => {
    lastHeight = body.offsetHeight;
    setTimeout(reportHeight, delay);
  };
  const observer = new ResizeObserver(() => {
    if (body.offsetHeight === lastHeight) return;
    // A frame may hear of its new size only after its content has taken it on.
    const isViewNew = window.innerWidth === lastWidth && window.innerHeight !== lastViewHeight;
    if (isViewNew) scrollByItself();
    else follow();
  });
  const scrollByItself = () => {
    observer.disconnect();
    root.style.overflow = body.style.overflow = 'auto';
    tellApp({ type: 'iframe-only', isIframeOnly: true });
  };
  window.addEventListener('resize', () => {
    // A turned phone makes every text higher or lower.
    if (window.innerWidth !== lastWidth) {
      lastWidth = window.innerWidth;
      lastViewHeight = window.innerHeight;
      return;
    }
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        lastViewHeight = window.innerHeight;
        // Something stands outside of the page's flow.
        const isCut = root.scrollHeight > window.innerHeight + 1;
        if (isCut && body.offsetHeight <= window.innerHeight) scrollByItself();
      }),
    );
  });
  observer.observe(body);
  // What is still out of sight, below the other blocks, a browser doesn't observe.
  follow();
}
