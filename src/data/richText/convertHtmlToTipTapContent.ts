import { DomUtils, parseDocument } from 'htmlparser2';

import { getLinkWithProtocol } from '@/config/addresses/urlParts';

import type { TipTapDoc, TipTapMark, TipTapNode } from './records';

const { isTag, isText } = DomUtils;

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];

/** What the editor holds when nothing was typed. */
const EMPTY_LINE = '<div>&nbsp;</div>';

/** Elements that stand inside a line; every other one begins a line of its own. */
const INLINE_TAGS = new Set(
  'a b i u strike br mention entity span font strong em s del code img'.split(' '),
);

const MARKS_BY_TAG = new Map([
  ['b', 'bold'],
  ['i', 'italic'],
  ['u', 'underline'],
  ['strike', 'strike'],
]);

const LINE_BREAK: TipTapNode = { type: 'text', text: '\n' };

const isChip = (tag: string) => tag === 'mention' || tag === 'entity';

const isPreformatted = (node: HtmlNode | null | undefined) =>
  Boolean(node && isTag(node) && node.name === 'pre');

const isSpaceBetweenLines = (node: HtmlNode) =>
  isText(node) && node.data.includes('\n') && node.data.trim() === '';

/** The editor writes each line as an element; texts and formatting beside them make lines too. */
const splitIntoLines = (nodes: HtmlNode[]): HtmlNode[][] => {
  const lines: HtmlNode[][] = [];
  let looseLine: HtmlNode[] | undefined;
  for (const node of nodes) {
    if (isTag(node) && !INLINE_TAGS.has(node.name)) {
      lines.push(node.children);
      looseLine = undefined;
    } else if (looseLine) {
      looseLine.push(node);
    } else if (!isSpaceBetweenLines(node)) {
      looseLine = [node];
      lines.push(looseLine);
    }
  }
  return lines;
};

/** Marks of an element's content. A link keeps to itself: nothing in or around it is formatted. */
const getMarksInside = (
  { name, attribs }: { name: string; attribs: Record<string, string | undefined> },
  marks: TipTapMark[],
): TipTapMark[] => {
  const { href } = attribs;
  if (name === 'a' && href && !href.startsWith('/')) {
    const attrs = {
      href: getLinkWithProtocol(href),
      target: '_blank',
      rel: 'noopener noreferrer nofollow',
      class: null,
    };
    return [{ type: 'link', attrs }];
  }
  const type = MARKS_BY_TAG.get(name);
  const isSettled = marks.some((mark) => mark.type === type || mark.type === 'link');
  return type && !isSettled ? [...marks, { type }] : marks;
};

type GetName = (chip: HtmlNode) => Partial<TipTapNode>;

/** Walks with a stack of its own, because pasted markup can be nested without limit. */
const convertLine = (line: HtmlNode[], getName?: GetName): TipTapNode[] => {
  const content: TipTapNode[] = [];
  /** An element that is a line of its own began or ended after the last node. */
  let isLineOver = false;
  const add = (node: TipTapNode) => {
    if (isLineOver && content.length > 0 && content.at(-1) !== LINE_BREAK) content.push(LINE_BREAK);
    isLineOver = false;
    content.push(node);
  };
  /** An entry without a node ends a line. */
  const pending: { node?: HtmlNode; marks: TipTapMark[]; isCode: boolean }[] = [];
  const visitNext = (nodes: HtmlNode[], marks: TipTapMark[], isCode: boolean) => {
    for (const node of [...nodes].reverse()) pending.push({ node, marks, isCode });
  };

  visitNext(line, [], isPreformatted(line[0]?.parent as HtmlNode | undefined));
  for (let next = pending.pop(); next; next = pending.pop()) {
    const { node, marks, isCode } = next;
    if (!node) {
      isLineOver = true;
    } else if (isText(node)) {
      const isSpace = !isCode && isSpaceBetweenLines(node);
      if (isSpace && (isLineOver || content.length === 0)) continue;
      const words = isSpace ? ' ' : node.data.replaceAll('\u00a0', ' ');
      // Only code breaks its lines by characters.
      (isCode ? words.split('\n') : [words]).forEach((text, index) => {
        if (index > 0) add(LINE_BREAK);
        if (text) add(marks.length > 0 ? { type: 'text', text, marks } : { type: 'text', text });
      });
    } else if (isTag(node)) {
      const { sgid } = node.attribs;
      if (node.name === 'br') {
        add(LINE_BREAK);
      } else if (isChip(node.name) && sgid) {
        add({ type: node.name, attrs: { sgid }, ...getName?.(node) });
      } else {
        if (!INLINE_TAGS.has(node.name)) {
          isLineOver = true;
          pending.push({ marks, isCode });
        }
        visitNext(node.children, getMarksInside(node, marks), isCode || isPreformatted(node));
      }
    }
  }
  return content;
};

/** The editor's HTML as the document that is sent. */
export const convertHtmlToTipTapContent = (html: string, getName?: GetName): TipTapDoc => {
  const lines = splitIntoLines(parseDocument(html || EMPTY_LINE).children);
  return {
    type: 'doc',
    content: (lines.length > 0 ? lines : [[]]).map((line) => {
      const content = convertLine(line, getName);
      const isBlank = content.every((node) => node.text === '\n');
      return isBlank ? { type: 'paragraph' } : { type: 'paragraph', content };
    }),
  };
};

/**
 * The same as the platform will give it back, with the names of members and items: it shows, and can
 * be edited, before that.
 */
export const convertHtmlToShownContent = (html: string): TipTapDoc =>
  convertHtmlToTipTapContent(html, (chip) => ({
    kovalo_ios_fallback_text: DomUtils.textContent(chip).trim(),
  }));
