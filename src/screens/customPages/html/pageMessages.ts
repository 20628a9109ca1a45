import type { HeightName } from '@/richText/view/embeds/heightReport';
import type { PageMessage } from '@/screens/webPages/pageMessage';

export const DOCUMENT_HEIGHTS: HeightName[] = ['documentHeight', 'documentScrollHeight'];
export const ALL_HEIGHTS: HeightName[] = [...DOCUMENT_HEIGHTS, 'bodyHeight', 'bodyScrollHeight'];

/** Gives null for a text that is no JSON. */
export function readMessage(text: string): PageMessage | null | undefined {
  if (!text) return undefined;
  try {
    const message: unknown = JSON.parse(text);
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
