import type { TipTapAttrs, TipTapMark } from '@/data/richText/records';
import { asText } from '@/utils/asText';

/** A node of a document with every part present, so that conversions need no guards. */
export interface DocumentNode {
  type: string;
  attrs: TipTapAttrs;
  content: DocumentNode[];
  text: string;
  fallbackText: string;
  marks: TipTapMark[];
}

/** Thirty lists inside one another; whatever stands deeper is left out. */
const MAX_DEPTH = 60;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** All attributes that a node can have are single values. */
const readAttrs = (attrs: unknown) =>
  isRecord(attrs)
    ? Object.fromEntries(Object.entries(attrs).filter(([, value]) => typeof value !== 'object'))
    : {};

const NO_MARKS: TipTapMark[] = [];

/** Each type counts once: a text can't be twice bold, and only its first link leads anywhere. */
const readMarks = (marks: unknown): TipTapMark[] => {
  if (!Array.isArray(marks) || marks.length === 0) return NO_MARKS;
  const byType = new Map<string, TipTapMark>();
  for (const mark of marks) {
    if (isRecord(mark) && typeof mark.type === 'string' && !byType.has(mark.type)) {
      byType.set(mark.type, { type: mark.type, attrs: readAttrs(mark.attrs) });
    }
  }
  return [...byType.values()];
};

/**
 * Reads the content list of a document. Documents are written by many programs and by anybody who
 * can call the server, so odd entries are dropped here once, for all conversions. The walk keeps
 * its own stack: a document that is nested deeply enough would overflow a recursion.
 */
export const readNodes = (content: unknown): DocumentNode[] => {
  const nodes: DocumentNode[] = [];
  const pending = [{ source: content, target: nodes, depth: 1 }];
  for (let list = pending.pop(); list; list = pending.pop()) {
    const { source, target, depth } = list;
    if (!Array.isArray(source)) continue;
    for (const entry of source) {
      if (!isRecord(entry) || typeof entry.type !== 'string') continue;
      const node: DocumentNode = {
        type: entry.type,
        attrs: readAttrs(entry.attrs),
        content: [],
        text: asText(entry.text),
        fallbackText: asText(entry.kovalo_ios_fallback_text),
        marks: readMarks(entry.marks),
      };
      target.push(node);
      if (depth < MAX_DEPTH) {
        pending.push({ source: entry.content, target: node.content, depth: depth + 1 });
      }
    }
  }
  return nodes;
};
