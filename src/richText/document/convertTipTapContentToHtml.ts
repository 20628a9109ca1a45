import type { TipTapNode } from '@/data/richText/records';

import { type DocumentNode, readNodes } from './documentNodes';
import { ENTITY_CHIP_STYLE, MENTION_CHIP_STYLE } from './editorChips';
import { getContentLevelTag } from './headingHtml';
import { escapeText, writeAttributes } from './html';
import { getHrefFromContent } from './inlineHtml';

const TAGS_BY_NODE = new Map([
  ['paragraph', 'p'],
  ['blockquote', 'blockquote'],
  ['orderedList', 'ol'],
  ['bulletList', 'ul'],
  ['listItem', 'li'],
]);

const TAGS_BY_MARK = new Map([
  ['bold', 'b'],
  ['italic', 'i'],
  ['underline', 'u'],
  ['strike', 'strike'],
]);

/**
 * An address that is its own text becomes a link when it is shown, also once it has been changed, but
 * neither with a format nor in front of a full stop.
 */
const linksItself = (href: string, { text, marks }: DocumentNode, next?: DocumentNode) =>
  String(href).replace(/^(https?:\/\/|mailto:)/, '') === text.replace(/^https?:\/\//, '') &&
  marks.length === 1 &&
  /^[\s)\]]|^$/.test(next?.text ?? '');

const writeText = (node: DocumentNode, next?: DocumentNode) => {
  const href = getHrefFromContent(node);
  const text = escapeText(node.text);
  const isLink = href && !linksItself(href, node, next);
  return node.marks.reduceRight(
    (html, { type }) => {
      const tag = TAGS_BY_MARK.get(type);
      return tag ? `<${tag}>${html}</${tag}>` : html;
    },
    isLink ? `<a${writeAttributes({ href })}>${text}</a>` : text,
  );
};

let writtenMentions = 0;

const convertNodeToHtml = (node: DocumentNode, next?: DocumentNode): string => {
  const { type, attrs, text, fallbackText } = node;
  const content = convertNodesToHtml(node.content);
  const tag = TAGS_BY_NODE.get(type);
  if (tag) return `<${tag}>${content}</${tag}>`;

  switch (type) {
    case 'doc':
      return content;
    case 'heading': {
      const heading = attrs.level ? getContentLevelTag(node) : 'h1';
      return `<${heading}>${content}</${heading}>`;
    }
    case 'codeBlock':
      // As characters the editor would make blanks of them.
      return `<pre><code>${content.replaceAll('\n', '<br />')}</code></pre>`;
    case 'hardBreak':
      return '<br />';
    case 'horizontalRule':
      return '<hr>';
    case 'text':
      // The line breaks of messages written in this app; as characters the editor would drop them.
      return text === '\n' ? '<br />' : writeText(node, next);
    case 'mention': {
      writtenMentions += 1;
      const attributes = writeAttributes({
        id: `mention-${writtenMentions}`,
        sgid: attrs.sgid ?? '',
        name: fallbackText,
        style: MENTION_CHIP_STYLE,
      });
      // Without a text behind it there would be no place to write on.
      const end = next?.type === 'text' ? '' : '&nbsp;';
      return `<mention${attributes}>${escapeText(fallbackText)}</mention>${end}`;
    }
    case 'entity': {
      const sgid = attrs.sgid ?? '';
      const attributes = writeAttributes({
        id: `entity-${sgid}`,
        name: fallbackText,
        sgid,
        style: ENTITY_CHIP_STYLE,
      });
      return `<entity${attributes}>${escapeText(fallbackText)}</entity>`;
    }
    case 'image':
      return attrs.url ? `<img${writeAttributes({ src: attrs.url, alt: text })} />` : '';
    default:
      console.warn(`Unhandled node type: ${type}`);
      return '';
  }
};

const convertNodesToHtml = (nodes: DocumentNode[]) =>
  nodes.map((node, index) => convertNodeToHtml(node, nodes[index + 1])).join('');

/** A sent message as the editor's HTML. */
export const convertTipTapContentToHtml = ({ contents }: { contents: TipTapNode[] }): string =>
  convertNodesToHtml(readNodes(contents));
