import { isFromSource } from '@/device/webView/isFromSource';
import type { WebViewMessageEvent, WebViewSource } from '@/device/webView/types';

import type { PageMessage } from '../webPage/pageMessage';

type HeightName = 'documentHeight' | 'documentScrollHeight' | 'bodyHeight' | 'bodyScrollHeight';

export const DOCUMENT_HEIGHTS: HeightName[] = ['documentHeight', 'documentScrollHeight'];
export const ALL_HEIGHTS: HeightName[] = [...DOCUMENT_HEIGHTS, 'bodyHeight', 'bodyScrollHeight'];

/**
 * Reads what the page itself says, null when it is no JSON. Frames inside the page, and pages that it
 * led to, may say what they like.
 */
export function readOwnMessage(
  { nativeEvent: { data, url } }: WebViewMessageEvent,
  source: WebViewSource,
): PageMessage | null | undefined {
  if (!data || !isFromSource(url, source)) return undefined;
  try {
    const message: unknown = JSON.parse(data);
    return typeof message === 'object' && message !== null ? (message as PageMessage) : undefined;
  } catch (error) {
    console.warn('Error parsing WebView message', error);
    return null;
  }
}

/** The largest of the named heights that the page reports, if it is one that can be shown. */
export function getReportedHeight({ values }: PageMessage, names: HeightName[]) {
  const heights = (values ?? {}) as Partial<Record<HeightName, unknown>>;
  const height = Math.max(...names.map((name) => Number(heights[name])));
  return Number.isFinite(height) && height > 0 ? height : undefined;
}
