/**
 * Page functions that report the height of the content, now and whenever it changes. The app gives the
 * page that height, and with it the page's own idea of a full screen changes. A page that is built on
 * that idea would grow with each report, for ever: it scrolls by itself instead.
 */
export const WATCH_CONTENT = `function reportHeight() {
  var root = document.documentElement;
  var body = document.body;
  var isCut = root.scrollHeight > window.innerHeight + 1;
  // Without content there is still a page, which may get some.
  var height = Math.max(1, root.offsetHeight);
  post({
    type: 'height',
    values: {
      // A page is never lower than its view, which says nothing about the content.
      documentHeight: height,
      documentScrollHeight: isCut ? root.scrollHeight : height,
      bodyHeight: body.clientHeight,
      bodyScrollHeight: body.scrollHeight
    }
  });
}
function watchContent(delay) {
  var root = document.documentElement;
  var body = document.body;
  var lastHeight;
  var lastWidth = window.innerWidth;
  var lastViewHeight = window.innerHeight;
  if (!window.ResizeObserver) return reportHeight();

  // A frame may hear of its new size only after its content has taken it on.
  function isViewNew() {
    return window.innerWidth === lastWidth && window.innerHeight !== lastViewHeight;
  }
  function follow() {
    lastHeight = body.offsetHeight;
    setTimeout(reportHeight, delay);
  }
  var observer = new ResizeObserver(function () {
    if (body.offsetHeight === lastHeight) return;
    if (isViewNew()) return scrollByItself();
    follow();
  });
  function scrollByItself() {
    observer.disconnect();
    root.style.overflow = body.style.overflow = 'auto';
    post({ type: 'iframe-only', isIframeOnly: true });
  }
  window.addEventListener('resize', function () {
    // A turned phone makes every text higher or lower.
    if (window.innerWidth !== lastWidth) {
      lastWidth = window.innerWidth;
      lastViewHeight = window.innerHeight;
      return;
    }
    requestAnimationFrame(function () {
      requestAnimationFrame(function () {
        lastViewHeight = window.innerHeight;
        // Something stands outside of the page's flow.
        var isCut = root.scrollHeight > window.innerHeight + 1;
        if (isCut && body.offsetHeight <= window.innerHeight) scrollByItself();
      });
    });
  });
  observer.observe(body);
  // What is still out of sight, below the other blocks, a browser doesn't observe.
  follow();
}`;
