import { limitHeight } from './maxHeight';

export type HeightName =
  | 'documentHeight'
  | 'documentScrollHeight'
  | 'bodyHeight'
  | 'bodyScrollHeight';

/** What a page in a web view posts to tell how high it is, in CSS pixels. */
export type HeightReport = { type: 'height'; values: Record<HeightName, number> };

/** The page's height, or nothing for any other message: every page of a view may post what it likes. */
export function readReportedHeight(message: string): number | undefined {
  let report: { type?: unknown; values?: Partial<Record<HeightName, unknown>> } | null;
  try {
    report = JSON.parse(message);
  } catch {
    return undefined;
  }
  if (report?.type !== 'height') return undefined;
  const { documentHeight, documentScrollHeight } = report.values ?? {};
  const height = Math.max(Number(documentHeight), Number(documentScrollHeight));
  return Number.isFinite(height) && height > 0 ? limitHeight(height) : undefined;
}
