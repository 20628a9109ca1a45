/** What `frameScript` posts: a page's text for the app, or word that a page has started. */
type FrameMessage = {
  url: string;
  text?: string;
  isStart: boolean;
  canGoBack: boolean;
  /** The page waits for its HTML. */
  isEmpty: boolean;
  /** Where a link of an HTML string leads, which was clicked, by somebody or something. */
  link?: string;
  /** The secret of the page's first script, when it was the member who tapped. */
  tap?: string;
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
    isEmpty: data.isEmpty === true,
    link: typeof data.link === 'string' ? data.link : undefined,
    tap: typeof data.tap === 'string' ? data.tap : undefined,
  };
}
