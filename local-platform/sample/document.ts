/*
 * Parses a small text notation into a rich text document. readDocument splits the source into
 * lines, readBlocks sorts them into blocks, and readInline turns the text of headings and
 * paragraphs into marked text, mentions and breaks. Quotes and list items have their prefix cut
 * off and go back through readBlocks, which is how nesting works. The names callback is passed
 * down all the way, since people, posts and files are written by name but stored by id.
 */
import type { TipTapDoc, TipTapMark, TipTapNode } from '../../src/data/richText/records';

/** Finds what a text names: the sgid of a person, post or poll, the signed id of a file. */
export type Names = (kind: string, name: string) => string;

/**
 * Reads the sample's texts: paragraphs parted by blank lines, `#` headings, `-` and `1.` lists
 * (two blanks deeper for a nested one), `>` quotes, ``` code, `---`, `**bold**`, `*italic*`,
 * `__underlined__`, `~~struck~~`, `[links](address)`, `@{ana}`, `#{post:slug}`, and lines such as
 * `!image photos/bench.webp`, `!file …`, `!embed walk`, `!poll glaze` and `!cta Label|address`.
 */
export function readDocument(source: string, names: Names): TipTapDoc {
  const lines = source.trim().split('\n');
  return { type: 'doc', content: readBlocks(lines, names) };
}

const listItem = /^(-|\d+\.) (.*)$/;
/** What ends a paragraph without a blank line. */
const otherBlock = /^(#{1,3} |!\w|> |- |\d+\. )/;

function readBlocks(lines: string[], names: Names): TipTapNode[] {
  const blocks: TipTapNode[] = [];
  let at = 0;
  /** The following lines that pass the test, taken away. */
  const take = (test: (line: string) => boolean) => {
    // Moves at past the lines it returns, so a branch that uses take must not step over them
    // again. It stops at the first line that fails the test and leaves that line for the next
    // turn.
    const start = at;
    while (at < lines.length && test(lines[at]!)) at += 1;
    return lines.slice(start, at);
  };
  while (at < lines.length) {
    const line = lines[at]!;
    const heading = /^(#{1,3}) (.*)$/.exec(line);
    const block = /^!(\w+) (.*)$/.exec(line);
    if (!line.trim()) {
      at += 1;
    } else if (heading) {
      at += 1;
      const level = heading[1]!.length;
      blocks.push({ type: 'heading', attrs: { level }, content: readInline(heading[2]!, names) });
    } else if (block) {
      at += 1;
      blocks.push(readBlock(block[1]!, block[2]!, names));
    } else if (line === '---') {
      at += 1;
      blocks.push({ type: 'horizontalRule' });
    } else if (line === '```') {
      // Steps over the opening fence, takes the code and steps over the closing one. The code
      // skips readInline, so stars and brackets in it stay as written. Without a closing fence the
      // rest of the text becomes code and at ends up past the last line, which ends the loop.
      at += 1;
      const code = take((one) => one !== '```').join('\n');
      at += 1;
      blocks.push({ type: 'codeBlock', content: [{ type: 'text', text: code }] });
    } else if (line.startsWith('> ')) {
      const quoted = take((one) => one.startsWith('> ')).map((one) => one.slice(2));
      blocks.push({ type: 'blockquote', content: readBlocks(quoted, names) });
    } else if (listItem.test(line)) {
      blocks.push(
        readList(
          take((one) => listItem.test(one) || one.startsWith('  ')),
          names,
        ),
      );
    } else {
      // The line breaks are kept in the joined text and readInline makes hard breaks of them. A
      // rule or a code fence needs a blank line before it, because otherBlock does not list them
      // and they would be read as part of the paragraph.
      const text = take((one) => one.trim() !== '' && !otherBlock.test(one));
      blocks.push({ type: 'paragraph', content: readInline(text.join('\n'), names) });
    }
  }
  return blocks;
}

/**
 * Expects the first line to be an item; its marker decides the kind of the whole list, so 3. gives
 * an ordered list that starts at 3. Deeper lines lose two blanks and join the item above: with "-
 * a", "  - b" and "- c", the first item holds "a" and "- b", which readBlocks turns into a
 * paragraph and a nested list.
 */
function readList(lines: string[], names: Names): TipTapNode {
  const first = listItem.exec(lines[0]!)![1]!;
  const items: string[][] = [];
  for (const line of lines) {
    const item = listItem.exec(line);
    if (item) items.push([item[2]!]);
    else items.at(-1)!.push(line.slice(2));
  }
  const content = items.map((item) => ({ type: 'listItem', content: readBlocks(item, names) }));
  return first === '-'
    ? { type: 'bulletList', content }
    : { type: 'orderedList', attrs: { start: Number.parseInt(first, 10) }, content };
}

function readBlock(type: string, value: string, names: Names): TipTapNode {
  if (type === 'cta') {
    const [label, url] = value.split('|');
    return {
      type,
      attrs: { label, url, color: '#C2410C', full_width: true, alignment: 'center' },
    };
  }
  if (type === 'image' || type === 'file') {
    return { type, attrs: { signed_id: names('file', value) } };
  }
  // The type serves as both the node's type and the kind to look up, so "!poll glaze" asks names
  // for a poll called glaze. Images and files above share the kind file instead.
  return { type, attrs: { sgid: names(type, value) } };
}

/**
 * Two stars are tried before one, or bold text would be taken for italic. The dot matches no line
 * break, so a bold or italic run has to close on its own line. matchAll throws without the g flag.
 */
const inline =
  /\*\*(.+?)\*\*|\*(.+?)\*|__(.+?)__|~~(.+?)~~|\[([^\]]+)\]\(([^)]+)\)|@\{(\w+)\}|#\{(\w+):([^}]+)\}|\n/g;

/**
 * Marks do not nest: what stands between two bold markers becomes one text node, brackets and all.
 * The variable end is where the last match stopped, so plain text between matches is kept: "A
 * **b** c" gives "A ", a bold "b" and, from the slice after the loop, " c".
 */
function readInline(source: string, names: Names): TipTapNode[] {
  const nodes: TipTapNode[] = [];
  const text = (value: string, ...marks: TipTapMark[]) =>
    nodes.push({ type: 'text', text: value, ...(marks.length > 0 && { marks }) });
  let end = 0;
  for (const match of source.matchAll(inline)) {
    if (match.index > end) text(source.slice(end, match.index));
    end = match.index + match[0].length;
    const [whole, bold, italic, underlined, struck, label, href, person, kind, name] = match;
    if (bold) text(bold, { type: 'bold' });
    else if (italic) text(italic, { type: 'italic' });
    else if (underlined) text(underlined, { type: 'underline' });
    else if (struck) text(struck, { type: 'strike' });
    else if (label && href) text(label, linkMark(href));
    else if (person) nodes.push({ type: 'mention', attrs: { sgid: names('member', person) } });
    else if (kind && name) nodes.push({ type: 'entity', attrs: { sgid: names(kind, name) } });
    else if (whole === '\n') nodes.push({ type: 'hardBreak' });
  }
  if (end < source.length) text(source.slice(end));
  return nodes;
}

const linkMark = (href: string): TipTapMark => ({
  type: 'link',
  attrs: { href, target: '_blank', rel: 'noopener noreferrer nofollow', class: null },
});
