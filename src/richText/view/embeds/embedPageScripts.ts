/** Has to wait until the page stands: its first frame is the embedded content. */
export const styleFrameScript = (aspectRatio: number) => `(function () {
  var frame = document.querySelector('iframe');
  if (frame) frame.style.cssText = 'width: 100%; aspect-ratio: ${aspectRatio}; border: none;';
})();`;

/** Fits a page with embedded content to the phone's width and reports its height. */
export const embedPageScript = (reportDelay: number) => `(function () {
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content =
    'width=device-width, initial-scale=1.0, minimum-scale=1.0, maximum-scale=1.0, user-scalable=no';
  document.head.appendChild(viewport);

  var frame = document.querySelector('iframe');
  if (!frame) return;
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  post({ type: 'iframe' });
  frame.setAttribute('scrolling', 'no');

  var page = document.documentElement;
  var body = document.body;
  var lastHeight;
  new ResizeObserver(function () {
    if (body.clientHeight === lastHeight) return;
    lastHeight = body.clientHeight;
    setTimeout(function () {
      post({
        type: 'height',
        values: {
          documentHeight: page.clientHeight,
          documentScrollHeight: page.scrollHeight,
          bodyHeight: body.clientHeight,
          bodyScrollHeight: body.scrollHeight
        }
      });
      // The view grows to the reported height; a body that followed it would grow for ever.
      if (page.scrollHeight > body.clientHeight) body.style.height = body.clientHeight + 'px';
    }, ${reportDelay});
  }).observe(body);

  var video = document.querySelector('video');
  if (!video) return;
  video.addEventListener('play', function () { video.setAttribute('crossorigin', 'anonymous'); });
  video.addEventListener('pause', function () { video.removeAttribute('crossorigin'); });
})();`;
