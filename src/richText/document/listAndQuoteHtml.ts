/** Lists and quotes hold one another, so they are converted in one place. */

import type { BodyReferences } from './bodyReferences';
import { renderHtmlForCodeBlock } from './codeBlockHtml';
import type { DocumentNode } from './documentNodes';
import { renderHtmlForHeading } from './headingHtml';
import { escapeText } from './html';
import {
  getHtmlFromMarks,
  renderEntity,
  renderHtmlForParagraph,
  renderMention,
} from './inlineHtml';
import { renderHtmlForEmbed, renderHtmlForFile, renderHtmlForImage } from './mediaHtml';

/** What looks the same in a list item and in a quote; nothing for any other node. */
const renderNestedBlock = (node: DocumentNode, references: BodyReferences): string | undefined => {
  // A string, even an empty one, means the node is dealt with; undefined hands it back to the
  // caller, which then tries renderUnformatted. An image or file without a record in
  // references.files yields '' and so leaves no trace in the output.
  switch (node.type) {
    case 'image':
      return renderHtmlForImage(references.files.get(String(node.attrs.signed_id)), {
        withType: false,
      });
    case 'file':
      return renderHtmlForFile(references.files.get(String(node.attrs.signed_id)));
    case 'embed': {
      // An embed without a record gives undefined rather than '', so the callers go on to
      // renderUnformatted and a fallback text of the node can still be shown.
      const embed = references.objects.get(String(node.attrs.sgid));
      return embed && renderHtmlForEmbed(embed);
    }
    case 'heading':
      return renderHtmlForHeading(node, references).join('');
    case 'codeBlock':
      return renderHtmlForCodeBlock(node, references).join('');
    case 'horizontalRule':
      return '<hr/>';
    case 'blockquote':
      return renderHtmlForBlockQuote(node, references).join('');
    default:
      return undefined;
  }
};

/** A node without a form of its own still shows the text in it. */
const renderUnformatted = (node: DocumentNode, references: BodyReferences): string =>
  escapeText(node.text || node.fallbackText) ||
  normalizeBlockQuoteContent(node, references).join('');

/** One text for each child of the node. */
export const normalizeBlockQuoteContent = (
  node: DocumentNode,
  references: BodyReferences,
): string[] =>
  node.content.map((child) => {
    // Any other child goes to renderUnformatted, which comes back here when the child has no text
    // or fallback text. An unknown node is thus opened level by level until the texts, mentions
    // and breaks inside it are reached.
    if (child.type === 'hardBreak') return '<br />';
    if (child.type === 'mention') return renderMention(child, references);
    if (child.type === 'entity') return renderEntity(child, references);
    if (child.type === 'text') return getHtmlFromMarks(child);
    return renderUnformatted(child, references);
  });

/**
 * A paragraph that opens the quote stays bare, while a later one gets a p element. Paragraphs "a"
 * and "b" come out as a plain "a" followed by "b" in a paragraph of its own.
 */
const renderQuoteChild = (node: DocumentNode, index: number, references: BodyReferences) => {
  if (node.type === 'orderedList') return `<ol>${renderHtmlForList(node, references)}</ol>`;
  if (node.type === 'bulletList') return `<ul>${renderHtmlForList(node, references)}</ul>`;
  const block = renderNestedBlock(node, references);
  // Compared with undefined and not by truth, because '' is a finished answer here.
  if (block !== undefined) return block;
  const text = renderUnformatted(node, references);
  return node.type === 'paragraph' && index > 0 ? `<p>${text}</p>` : text;
};

export const renderHtmlForBlockQuote = (
  quote: DocumentNode,
  references: BodyReferences,
): string[] => {
  // Without this, a quote with no children would leave an empty quote element in the HTML.
  if (quote.content.length === 0) return [];
  const content = quote.content.map((node, index) => renderQuoteChild(node, index, references));
  return [`<blockquote>${content.join('')}</blockquote>`];
};

const renderListItemChild = (node: DocumentNode, references: BodyReferences): string => {
  switch (node.type) {
    case 'paragraph':
      // The fixed height keeps an empty paragraph visible as a blank line, since an element with
      // nothing in it would take up no room.
      return node.content.length > 0
        ? renderHtmlForParagraph(node, references)
        : '<div style="height: 8px"></div>';
    case 'hardBreak':
      return '<br />';
    case 'bulletList':
      // The items of the inner list come back to this function through renderListItem, so lists
      // nest to whatever depth the document has, and each level adds its own margin.
      return `<ul style="margin-left: 8px">${renderHtmlForList(node, references)}</ul>`;
    case 'orderedList':
      return `<ol style="margin-left: 8px">${renderHtmlForList(node, references)}</ol>`;
    default:
      return renderNestedBlock(node, references) ?? renderUnformatted(node, references);
  }
};

const isLineOfText = (node: DocumentNode | undefined) =>
  node?.type === 'paragraph' && node.content.length > 0;

/** Paragraphs have no element of their own here, so a break keeps the words of two apart. */
const renderListItem = ({ content }: DocumentNode, references: BodyReferences): string =>
  content
    .map((node, index) => {
      // Takes two filled paragraphs side by side: "a", "b" gets a break between them, but "a",
      // empty, "b" gets none, as the 8px block already parts them. For the first child content[-1]
      // is undefined, which isLineOfText answers with false.
      const gap = isLineOfText(node) && isLineOfText(content[index - 1]) ? '<br />' : '';
      return gap + renderListItemChild(node, references);
    })
    .join('');

/** The items of the list; the caller writes the list element around them. */
export const renderHtmlForList = (list: DocumentNode, references: BodyReferences): string =>
  list.content
    .map((item, index) => {
      // Of three items the first two get the margin and the last an empty style, so the list adds
      // no room below itself.
      const style = index < list.content.length - 1 ? 'margin-bottom: 12px;' : '';
      return `<li style="${style}">${renderListItem(item, references)}</li>`;
    })
    .join('');
