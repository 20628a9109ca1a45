/*
 * Turns a TipTap document into one string of display HTML. The references are read once, each
 * top-level node is rendered by its type, and the pieces are joined with spacers that depend on
 * the piece before the gap. A renderer may give an empty string, which keeps its place but gets no
 * spacer, or an empty list, which removes the block from the sequence.
 */
import type { Theme } from '@/components/theme/theme';
import type { RichTextBody } from '@/data/richText/records';

import { type BodyReferences, readReferences } from './bodyReferences';
import { renderHtmlForCodeBlock } from './codeBlockHtml';
import { type DocumentNode, readNodes } from './documentNodes';
import { renderHtmlForHeading } from './headingHtml';
import { escapeText, writeAttributes, writeTag } from './html';
import { renderHtmlForParagraph } from './inlineHtml';
import { renderHtmlForBlockQuote, renderHtmlForList } from './listAndQuoteHtml';
import {
  renderHtmlForCTA,
  renderHtmlForEmbed,
  renderHtmlForFile,
  renderHtmlForImage,
} from './mediaHtml';

/**
 * The pattern runs on finished markup and is not anchored, so a list that holds a picture counts
 * as media too.
 */
const MEDIA_TAG = /<div><audio|<file-block|<video|<img|<embed|<poll/;

const spacerAfter = (piece: string, isMessaging: boolean) => {
  if (MEDIA_TAG.test(piece)) return '<div style="height: 10px;"></div>';
  return isMessaging ? '<div></div>' : '<div style="height: 12px;"></div>';
};

/** The piece of one top-level node; a list when the node gives several pieces or none. */
const renderBlock = (
  node: DocumentNode,
  references: BodyReferences,
  hasBlankLines: boolean,
): string | string[] => {
  const { attrs } = node;
  const blankLine = hasBlankLines ? '<div style="height: 16px;"></div>' : '';
  switch (node.type) {
    case 'paragraph':
      return node.content.length > 0 ? renderHtmlForParagraph(node, references) : blankLine;
    case 'hardBreak':
      return blankLine;
    case 'text':
      // Text directly under the document is escaped but gets neither its marks nor links.
      return `<span>${escapeText(node.text)}</span>`;
    case 'heading':
      return renderHtmlForHeading(node, references);
    case 'blockquote':
      return renderHtmlForBlockQuote(node, references);
    case 'bulletList':
      return `<ul>${renderHtmlForList(node, references)}</ul>`;
    case 'orderedList': {
      // A start of 0 or none leaves the attribute out.
      const start = attrs.start ? writeAttributes({ start: attrs.start }) : '';
      return `<ol${start}>${renderHtmlForList(node, references)}</ol>`;
    }
    case 'codeBlock':
      return renderHtmlForCodeBlock(node, references);
    case 'horizontalRule':
      return '<hr/>';
    case 'image':
      return renderHtmlForImage(references.files.get(String(attrs.signed_id)), { withType: true });
    case 'file':
      return renderHtmlForFile(references.files.get(String(attrs.signed_id)));
    case 'embed':
      return renderHtmlForEmbed(references.objects.get(String(attrs.sgid)));
    case 'poll':
      // A poll that the body does not list gives an empty piece.
      return references.polls.has(String(attrs.sgid))
        ? `<div>${writeTag('poll', { sgid: attrs.sgid })}</div>`
        : '';
    case 'cta':
      return renderHtmlForCTA(node);
    default:
      return '';
  }
};

/** The whole document as display HTML, without an element around it. */
export const getBodyAsHTML = ({
  tipTapContent,
  isMessaging = false,
  hasBlankLines = isMessaging,
  theme,
}: {
  tipTapContent: RichTextBody;
  isMessaging?: boolean;
  /** Otherwise the space between two paragraphs is all that parts them. */
  hasBlankLines?: boolean;
  theme: Theme;
}): string => {
  const references = readReferences(tipTapContent, theme);
  const pieces = readNodes(tipTapContent.body?.content).flatMap((node) =>
    renderBlock(node, references, hasBlankLines),
  );
  // The index decides which piece is last, not whether later pieces have content: for A followed
  // by an empty piece, A still gets a spacer. The empty piece itself adds none, so blank
  // paragraphs in a post do not widen the gap.
  return pieces
    .map((piece, index) =>
      piece && index < pieces.length - 1 ? piece + spacerAfter(piece, isMessaging) : piece,
    )
    .join('');
};
