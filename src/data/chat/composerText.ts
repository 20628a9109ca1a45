import type { RichTextBody, TipTapDoc, TipTapNode } from '@/data/richText/records';

/** The composer's text holds a mention as "{@}[name](sgid)", on one line. */
const MENTION = /\{@\}\[(.*?)\]\((.*?)\)/g;

export type MentionPart =
  | { type: 'text'; text: string }
  | { type: 'mention'; kovalo_ios_fallback_text: string; sgid: string };

/** A text part stands before each mention, also an empty one. */
export function splitMentionsFromString(text: string): MentionPart[] {
  const parts: MentionPart[] = [];
  let end = 0;
  for (const { 0: token, 1: name, 2: sgid = '', index } of text.matchAll(MENTION)) {
    parts.push({ type: 'text', text: text.slice(end, index) });
    parts.push({ type: 'mention', kovalo_ios_fallback_text: `@${name}`, sgid });
    end = index + token.length;
  }
  if (end < text.length) parts.push({ type: 'text', text: text.slice(end) });
  return parts;
}

export function mapMessageBodyToTipTapContent(text: string): TipTapDoc {
  const content = splitMentionsFromString(text).map((part): TipTapNode => {
    if (part.type === 'text') return part;
    const { sgid, kovalo_ios_fallback_text } = part;
    return { type: 'mention', attrs: { sgid }, kovalo_ios_fallback_text };
  });
  return { type: 'doc', content: [{ type: 'paragraph', content }] };
}

/** The text with which the composer edits a message again. */
export function mapInputTextWithMentionsToEditableText({ body }: RichTextBody): string {
  const nodes = body?.content.flatMap((block) => block.content ?? []) ?? [];
  return nodes.map(toEditableText).join('');
}

function toEditableText({ type, text, attrs, kovalo_ios_fallback_text }: TipTapNode): string {
  if (type === 'mention' && attrs?.sgid) {
    const name = kovalo_ios_fallback_text?.replace(/^@/, '') ?? '';
    return `{@}[${name}](${attrs.sgid})`;
  }
  if (type === 'hardBreak') return '\n';
  return type === 'text' ? (text ?? '') : '';
}
