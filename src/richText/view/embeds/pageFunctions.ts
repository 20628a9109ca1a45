/** Functions for scripts that fit a page into the app to begin with. */
export const PAGE_FUNCTIONS = `
function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
function reportHeight() {
  var page = document.documentElement;
  var body = document.body;
  post({
    type: 'height',
    values: {
      documentHeight: page.clientHeight,
      documentScrollHeight: page.scrollHeight,
      bodyHeight: body.clientHeight,
      bodyScrollHeight: body.scrollHeight
    }
  });
}
function watchHeight(delay) {
  if (!window.ResizeObserver) return reportHeight();
  try {
    var lastHeight;
    new ResizeObserver(function (changes) {
      var height = changes[0].contentRect.height;
      if (height === lastHeight) return;
      lastHeight = height;
      setTimeout(function () {
        reportHeight();
        var body = document.body;
        // The view grows to the reported height; a body that followed it would grow for ever.
        if (document.documentElement.scrollHeight > body.clientHeight) {
          body.style.height = body.clientHeight + 'px';
        }
      }, delay);
    }).observe(document.body);
  } catch (error) {
    console.error('ResizeObserver error:', error);
    reportHeight();
  }
}
function addStyle(text) {
  var style = document.createElement('style');
  style.textContent = text;
  document.head.appendChild(style);
}
function addViewport(content) {
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = content;
  document.head.appendChild(viewport);
}
/** Captions of another origin show only in a video that plays without credentials. */
function playAnonymously(video) {
  video.addEventListener('play', function () { video.setAttribute('crossorigin', 'anonymous'); });
  video.addEventListener('pause', function () { video.removeAttribute('crossorigin'); });
}`;
