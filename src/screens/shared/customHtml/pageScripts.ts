import type { Theme } from '@/components/theme/theme';
import type { CommunityMember } from '@/data/session/records';

/** Scripts for pages with HTML of administrators. A page talks to the app in small JSON messages. */

/** Tells the page who looks at it. As JSON every name arrives as it is. */
export function getMemberScript(member: CommunityMember | null) {
  const user = {
    name: member?.name ?? null,
    email: member?.email ?? null,
    publicUid: member?.public_uid ?? null,
    isAdmin: member?.roles?.admin ?? null,
    isModerator: member?.roles?.moderator ?? null,
  };
  // A name may look like the end of the script, or like the start of a comment.
  return `window.kovaloUser = ${JSON.stringify(user).replaceAll('<', '\\u003c')};`;
}

export const getDarkModeScript = (isDark: boolean) =>
  `window.ReactNativeWebView.isDark = ${isDark};`;

/** Gives a page that shows already the colours of another theme. */
export const getThemeScript = ({ labels, background }: Theme, isDark: boolean) => `(function () {
  var style = document.documentElement.style;
  style.setProperty('--kovalo-text', '${labels.primary}');
  style.setProperty('--kovalo-link', '${background.brand}');
  ${getDarkModeScript(isDark)}
})();`;

/** Page function that tells whether the page is no more than one frame, which then scrolls by itself. */
export const IS_ONLY_FRAME = `function isOnlyFrame() {
  function isFrame(element) { return element.tagName === 'IFRAME'; }
  var body = document.body;
  if (!body) return false;
  var only = body.children.length === 1 && body.children[0];
  if (only && isFrame(only)) return true;
  if (only && only.tagName === 'DIV' && only.children.length === 1 && isFrame(only.children[0])) {
    return true;
  }
  if (document.querySelectorAll('iframe').length !== 1) return false;
  return body.textContent.trim().length < 50 || document.querySelectorAll('*').length < 10;
}`;

export const CHECK_IFRAME_ONLY = `(function () {
  ${IS_ONLY_FRAME}
  function post(isIframeOnly) {
    window.ReactNativeWebView.postMessage(
      JSON.stringify({ type: 'iframe-only', isIframeOnly: isIframeOnly })
    );
  }
  try {
    post(isOnlyFrame());
  } catch (error) {
    console.error('Error in iframe check:', error);
    post(false);
  }
})();`;
