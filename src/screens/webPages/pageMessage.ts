import type { WebViewMessageEvent } from '@/device/webView/types';

/** What a page tells the app: `type` names the event, the other fields belong to it. */
export type PageMessage = { type: string; [field: string]: unknown };

/** Reads a page's message; a text that is not JSON says nothing. */
export function readPageMessage({ nativeEvent }: WebViewMessageEvent): PageMessage | null {
  const { data } = nativeEvent;
  // A page that passes on nothing means "done".
  if (data === '' || data === 'undefined') return { type: '' };
  try {
    const message = JSON.parse(data) as Partial<PageMessage> | null;
    return { ...message, type: String(message?.type ?? '') };
  } catch {
    return null;
  }
}
