/** What a web view runs in the pages that it shows. A frame hands them on in its name. */
export type FrameScripts = { before: string; after: string };

export const frameName = (scripts: FrameScripts) => JSON.stringify({ kovaloWebView: scripts });

/** What pages of the platform post: a text for the app, or word that a page has started. */
type FrameMessage = {
  url: string;
  text?: string;
  isStart: boolean;
  canGoBack: boolean;
};

/**
 * Reads a window message as one of the given frame's own page. Messages of other frames, of frames
 * inside the page and of other scripts give nothing. A page names its own address, so it is believed
 * only as far as the browser confirms the origin.
 */
export function readFrameMessage(
  event: Pick<MessageEvent, 'data' | 'origin' | 'source'>,
  frame: Pick<HTMLIFrameElement, 'contentWindow'> | null,
): FrameMessage | null {
  const { data } = event;
  if (!frame || event.source !== frame.contentWindow || data?.kovaloWebView !== true) return null;
  const isConfirmed = URL.canParse(data.url) && new URL(data.url).origin === event.origin;
  return {
    url: isConfirmed ? data.url : event.origin,
    text: typeof data.text === 'string' ? data.text : undefined,
    isStart: data.isStart === true,
    canGoBack: data.canGoBack === true,
  };
}
