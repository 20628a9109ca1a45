/*
 * Judges from the page's elements whether it amounts to one frame, tells the app and returns the
 * answer, so that the caller can act on it as well. It reads document.body, which must exist by
 * then.
 */
import { tellApp } from '@/device/webView/page/tellApp';

const isFrame = (element?: Element | null) => element?.tagName === 'IFRAME';

/** Whether the page is no more than one frame, which then scrolls by itself. */
function isOnlyFrame() {
  const { children, textContent } = document.body;
  const only = children.length === 1 ? children[0] : undefined;
  if (isFrame(only)) return true;
  if (only?.tagName === 'DIV' && only.children.length === 1 && isFrame(only.children[0])) {
    return true;
  }
  if (document.querySelectorAll('iframe').length !== 1) return false;
  // One frame among little else counts too: under 50 characters of text, or fewer than 10
  // elements, with html, head and body among them.
  return textContent.trim().length < 50 || document.querySelectorAll('*').length < 10;
}

export function reportOnlyFrame() {
  const isIframeOnly = isOnlyFrame();
  tellApp({ type: 'iframe-only', isIframeOnly });
  return isIframeOnly;
}
