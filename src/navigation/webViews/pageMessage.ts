import { isFromSource } from '@/device/webView/isFromSource';
import type { WebViewMessageEvent } from '@/device/webView/types';

/** What a page tells the app: `type` names the event, the other fields belong to it. */
export type PageMessage = { type: string; [field: string]: unknown };

/**
 * Reads a message of the page at `pageUrl`. Any site may load in a web view and post, so messages
 * of other origins give nothing, as do texts that are not JSON.
 */
export function readPageMessage(event: WebViewMessageEvent, pageUrl: string): PageMessage | null {
  if (!isFromSource(event, { uri: pageUrl })) return null;
  const { data } = event.nativeEvent;
  // A page that passes on nothing means "done".
  if (data === '' || data === 'undefined') return { type: '' };
  try {
    const message = JSON.parse(data) as Partial<PageMessage> | null;
    return { ...message, type: String(message?.type ?? '') };
  } catch {
    return null;
  }
}
