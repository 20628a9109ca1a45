import { asList } from '@/api/query/asList';
import { isTextBlock, keepBlocks } from '@/data/richText/blocks';
import { convertHtmlToShownContent } from '@/data/richText/convertHtmlToTipTapContent';
import type { TipTapDoc, TipTapNode } from '@/data/richText/records';
import type { Written } from '@/data/writing/records';

const FRAMES = new Set(['blockquote', 'bulletList', 'listItem', 'orderedList']);

/** The editor shows each as a line. */
const getTextBlocks = (node: TipTapNode): TipTapNode[] => {
  if (isTextBlock(node)) return [node];
  return FRAMES.has(node.type) ? asList(node.content).flatMap(getTextBlocks) : [];
};

/** The editor adds a blank behind a mention, and leaves out a last line break. */
const read = (block: TipTapNode | undefined) =>
  asList(block?.content)
    .map(({ text, attrs }) => attrs?.sgid ?? text ?? ' ')
    .join('')
    .replace(/\s/g, ' ')
    .trimEnd();

function rewrite(block: TipTapNode, line: TipTapNode): TipTapNode {
  const content = asList(line.content);
  if (block.type !== 'codeBlock') return { ...block, content };
  // Code is one plain text.
  const isPlain = content.length > 0 && content.every(({ text, marks }) => text && !marks);
  const text = content.map((node) => node.text).join('');
  return isPlain ? { ...block, content: [{ type: 'text', text }] } : line;
}

const countSame = (before: string[], after: string[]) =>
  [...before, ''].findIndex((line, index) => line !== after[index]);

/** The new text of a message. What the member hasn't touched stays as it was written on the web. */
export function keepFormat({ text, edits }: Pick<Written, 'text' | 'edits'>): TipTapDoc {
  const written = convertHtmlToShownContent(text);
  const shown = convertHtmlToShownContent(edits?.shown ?? edits?.text ?? '').content;
  const body = edits?.message.rich_text_body?.body;
  const former = asList(body?.content);
  const blocks = former.flatMap(getTextBlocks);
  const isShown = blocks.every((block, index) => read(block) === read(shown[index]));
  if (!isShown || blocks.length !== shown.length) return keepBlocks(written, body);

  const before = shown.map((line) => JSON.stringify(line));
  const after = written.content.map((line) => JSON.stringify(line));
  // A line that has moved tells that others have come and gone.
  const hasMoved = after.some((line, index) => line !== before[index] && before.includes(line));
  if (before.length === after.length && !hasMoved) {
    // Each changed line goes where it stood.
    const rewritten = new Map(
      blocks
        .map((block, index) => [block, rewrite(block, written.content[index]!)] as const)
        .filter((_, index) => before[index] !== after[index]),
    );
    const fill = (node: TipTapNode): TipTapNode =>
      rewritten.get(node) ?? (node.content ? { ...node, content: node.content.map(fill) } : node);
    return { type: 'doc', content: former.map(fill) };
  }

  // Lines have come or gone: whole blocks above and below them stay.
  const start = countSame(before, after);
  const most = Math.min(before.length, after.length) - start;
  const end = Math.min(countSame([...before].reverse(), [...after].reverse()), most);
  const linesAbove = [0];
  for (const node of former) linesAbove.push(linesAbove.at(-1)! + getTextBlocks(node).length);
  const from = linesAbove.findLastIndex((count) => count <= start);
  const to = Math.max(
    from,
    linesAbove.findIndex((count) => count >= before.length - end),
  );
  const [first, last] = [linesAbove[from]!, linesAbove[to]! + after.length - before.length];
  const { content } = keepBlocks(
    { type: 'doc', content: written.content.slice(first, last) },
    { type: 'doc', content: former.slice(from, to) },
  );
  return { type: 'doc', content: [...former.slice(0, from), ...content, ...former.slice(to)] };
}
