/*
 * Renders a heading with its inline children, choosing the tag from the level and leaving
 * mentions, items and the lookup of a link's address to inlineHtml.
 */
import type { BodyReferences } from './bodyReferences';
import type { DocumentNode } from './documentNodes';
import { escapeText, writeAttributes } from './html';
import { getHrefFromContent, renderEntity, renderMention } from './inlineHtml';

/** HTML knows six levels. */
const MAX_LEVEL = 6;

export const getContentLevelTag = (node: DocumentNode): string => {
  // A level of 2.7 gives h2 and 9 gives h6; 0.5, a negative number or a text that is no number
  // fails the comparison and gives a span.
  const level = Math.trunc(Number(node.attrs.level));
  return level > 0 ? `h${Math.min(level, MAX_LEVEL)}` : 'span';
};

/** Headings show links, mentions and items; they have a weight of their own and no other marks. */
const renderHeadingChild = (node: DocumentNode, references: BodyReferences): string => {
  if (node.type === 'hardBreak') return '<br />';
  if (node.type === 'mention') return renderMention(node, references);
  if (node.type === 'entity') return renderEntity(node, references);
  const text = escapeText(node.text || node.fallbackText);
  const href = node.type === 'text' ? getHrefFromContent(node) : null;
  if (!href) return text;
  return `
    <a${writeAttributes({ style: 'font-weight: bold', href })}>
      ${text}
    </a>`;
};

export const renderHtmlForHeading = (heading: DocumentNode, references: BodyReferences) => {
  // An empty list, unlike an empty string, lets flatMap drop the heading, so the block before it
  // can be the last and go without a spacer.
  if (heading.content.length === 0) return [];
  const tag = getContentLevelTag(heading);
  const content = heading.content.map((node) => renderHeadingChild(node, references)).join('');
  return [`<${tag}>${content}</${tag}>`];
};
