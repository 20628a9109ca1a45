/*
 * Renders the inline content of a paragraph. Marked text goes through getHtmlFromMarks and is not
 * searched for addresses, while unmarked text is. Mentions and items look up their record by sgid
 * and show the fallback text if no name is found. Headings share the mention, item and link
 * helpers.
 */
import { linkRegex, mapTextToAnchorTags } from './autolink';
import type { BodyReferences } from './bodyReferences';
import type { DocumentNode } from './documentNodes';
import { escapeText, writeAttributes, writeTag } from './html';

const TAGS_BY_MARK = new Map([
  ['bold', 'strong'],
  ['italic', 'em'],
  ['strike', 'del'],
  ['underline', 'u'],
]);

export const getHrefFromContent = (node: DocumentNode): string | null =>
  node.marks.find((mark) => mark.type === 'link')?.attrs?.href || null;

/** The link stands innermost, the last mark of the list outermost. */
export const getHtmlFromMarks = (node: DocumentNode): string => {
  const text = escapeText(node.text);
  // A single blank loses its marks, so no link or underline is written around nothing visible.
  if (text === ' ' || node.marks.length === 0) return text;

  const href = getHrefFromContent(node);
  let html = href ? `<a${writeAttributes({ href })}>${text}</a>` : text;
  // Each mark wraps what is already there: bold, italic and a link on one text give em around
  // strong around the anchor.
  for (const { type } of node.marks) {
    if (type === 'link') continue;
    const tag = TAGS_BY_MARK.get(type);
    if (tag) html = `<${tag}>${html}</${tag}>`;
    else console.warn('Unsupported mark type');
  }
  // The count includes the link and unsupported marks, so bold with a link also gets the blank
  // behind it.
  return node.marks.length > 1 ? `${html} ` : html;
};

export const renderMention = (node: DocumentNode, { objects }: BodyReferences): string => {
  const member = objects.get(String(node.attrs.sgid));
  if (!member?.name) return escapeText(node.fallbackText);
  const attributes = { name: member.name, url: member.public_profile_url };
  return writeTag('mention', attributes, escapeText(member.name));
};

export const renderEntity = (node: DocumentNode, { objects }: BodyReferences): string => {
  const item = objects.get(String(node.attrs.sgid));
  if (!item?.name) return escapeText(node.fallbackText);
  return writeTag('entity', { name: item.name, url: item.url }, escapeText(item.name));
};

/** The text with its web and e-mail addresses as anchors; nothing when it holds no address. */
const linkAddresses = (text: string): string | undefined => {
  // Escaping comes first, because the anchors added next must remain markup.
  const escaped = escapeText(text);
  const linked = mapTextToAnchorTags(escaped);
  // A text can match linkRegex and still get no anchor, as "see kovalo.notatld" does; it is then
  // returned plain, and the caller adds no span.
  return linked !== escaped || text.search(linkRegex) >= 0 ? linked : undefined;
};

const renderInlineNode = (node: DocumentNode, references: BodyReferences): string => {
  const { type, text, fallbackText } = node;
  if (type === 'hardBreak' || (type === 'text' && text === '\n')) return '<br />';
  if (type === 'text' && node.marks.length > 0) return getHtmlFromMarks(node);
  if (type === 'text') return linkAddresses(text) ?? `<span>${escapeText(text)}</span>`;
  if (type === 'mention') return renderMention(node, references);
  if (type === 'entity' && node.attrs.sgid) return renderEntity(node, references);
  // Other types, and an item without sgid, try their own text for addresses, then the fallback
  // text.
  return linkAddresses(text) ?? linkAddresses(fallbackText) ?? escapeText(text || fallbackText);
};

export const renderHtmlForParagraph = (paragraph: DocumentNode, references: BodyReferences) =>
  paragraph.content.map((node) => renderInlineNode(node, references)).join('');
