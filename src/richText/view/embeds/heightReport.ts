import { limitHeight } from './maxHeight';

/**
 * The height that a page in a web view posts, in CSS pixels. Nothing for any other message: every
 * page of a view may post what it likes.
 */
export function readReportedHeight(message: string): number | undefined {
  let report: { type?: unknown; values?: Record<string, unknown> } | null;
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
