/*
 * Turns markup into a tree of plain objects and back into a string, so that chips can be found and
 * replaced in between. The parser's events fill the tree from the outside in, and writing walks it
 * recursively in the same order.
 */
import { Parser } from 'htmlparser2';

type HtmlText = { content: string };

export type HtmlElement = {
  tagName: string;
  attributes: { key: string; value: string }[];
  children: HtmlNode[];
};

/** Texts and values stand as they were written, "&amp;" and all, and are written back like that. */
export type HtmlNode = HtmlText | HtmlElement;

export const isElement = (node: HtmlNode | undefined): node is HtmlElement =>
  node !== undefined && 'tagName' in node;

const VOID_TAGS = new Set(['br', 'hr', 'img', 'input', 'wbr']);

export function parseHtml(html: string): HtmlNode[] {
  const tree: HtmlNode[] = [];
  // Child lists of the elements that are still open, outermost first. The last one takes whatever
  // comes next.
  const open = [tree];
  const parser = new Parser(
    {
      onopentag(tagName, values) {
        const children: HtmlNode[] = [];
        const attributes = Object.entries(values).map(([key, value]) => ({ key, value }));
        open.at(-1)?.push({ tagName, attributes, children });
        open.push(children);
      },
      onclosetag() {
        // The parser reports an end for void tags and unclosed ones too, so each list pushed is
        // taken off again.
        open.pop();
      },
      ontext(content) {
        const previous = open.at(-1)?.at(-1);
        // One text may arrive in several pieces. Joined into one node, a chip's name can be read
        // from a single child.
        if (previous && !isElement(previous)) previous.content += content;
        else open.at(-1)?.push({ content });
      },
    },
    { decodeEntities: false, lowerCaseAttributeNames: false },
  );
  parser.end(html);
  return tree;
}

export const writeHtml = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (!isElement(node)) return node.content;
      const { tagName, attributes, children } = node;
      // A value that was written in single quotes may hold a double one, which would end it early
      // here.
      const values = attributes.map(
        ({ key, value }) => ` ${key}="${value.replaceAll('"', '&quot;')}"`,
      );
      const startTag = `<${tagName}${values.join('')}>`;
      return VOID_TAGS.has(tagName) ? startTag : `${startTag}${writeHtml(children)}</${tagName}>`;
    })
    .join('');
