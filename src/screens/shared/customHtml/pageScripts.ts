import type { CommunityMember } from '@/data/session/records';

/** Scripts for pages with HTML of administrators. A page talks to the app in small JSON messages. */

/** Tells the page who looks at it. As JSON every name arrives as it is. */
export function getMemberScript(member: CommunityMember | null) {
  const user = {
    name: member?.name ?? null,
    email: member?.email ?? null,
    publicUid: member?.public_uid ?? null,
    isAdmin: Boolean(member?.roles?.admin),
    isModerator: Boolean(member?.roles?.moderator),
  };
  // A name may look like the end of the script, or like the start of a comment.
  return `window.kovaloUser = ${JSON.stringify(user).replaceAll('<', '\\u003c')};`;
}

export const getDarkModeScript = (isDark: boolean) =>
  `window.ReactNativeWebView.isDark = ${isDark};`;

/** The functions `post`, `reportHeight` and `watchHeight`, for other scripts to begin with. */
export const HEIGHT_FUNCTIONS = `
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

/** Tells whether the page is no more than one frame, which then scrolls by itself. */
export const CHECK_IFRAME_ONLY = `(function () {
  function post(isIframeOnly) {
    window.ReactNativeWebView.postMessage(
      JSON.stringify({ type: 'iframe-only', isIframeOnly: isIframeOnly })
    );
  }
  function isFrame(element) { return element.tagName === 'IFRAME'; }
  function isOnlyFrame(body) {
    var only = body.children.length === 1 && body.children[0];
    if (only && isFrame(only)) return true;
    if (only && only.tagName === 'DIV' && only.children.length === 1 && isFrame(only.children[0])) {
      return true;
    }
    if (document.querySelectorAll('iframe').length !== 1) return false;
    return body.textContent.trim().length < 50 || document.querySelectorAll('*').length < 10;
  }
  try {
    post(document.body ? isOnlyFrame(document.body) : false);
  } catch (error) {
    console.error('Error in iframe check:', error);
    post(false);
  }
})();`;
