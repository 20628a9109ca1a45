import { splitAtMentionTokens } from '@/data/richText/mentionTokens';
import type { RichTextBody, TipTapDoc, TipTapNode } from '@/data/richText/records';

type MentionPart =
  | { type: 'text'; text: string }
  | { type: 'mention'; kovalo_ios_fallback_text: string; sgid: string };

/** A text part stands before each mention, also an empty one. */
export const splitMentionsFromString = (text: string): MentionPart[] =>
  splitAtMentionTokens(text).flatMap((part, index, parts): MentionPart[] => {
    if (typeof part === 'string') return [{ type: 'text', text: part }];
    const { name, id } = part;
    const mention = { type: 'mention', kovalo_ios_fallback_text: `@${name}`, sgid: id } as const;
    const hasTextBefore = typeof parts[index - 1] === 'string';
    return hasTextBefore ? [mention] : [{ type: 'text', text: '' }, mention];
  });

export function mapMessageBodyToTipTapContent(text: string): TipTapDoc {
  const content = splitMentionsFromString(text).map((part): TipTapNode => {
    if (part.type === 'text') return part;
    const { sgid, ...mention } = part;
    return { ...mention, attrs: { sgid } };
  });
  return { type: 'doc', content: [{ type: 'paragraph', content }] };
}

/** The text with which the composer edits a message again. */
export const mapInputTextWithMentionsToEditableText = ({ body }: RichTextBody) =>
  (body?.content ?? []).flatMap((block) => (block.content ?? []).map(toEditableText)).join('');

function toEditableText({ type, text, attrs, kovalo_ios_fallback_text }: TipTapNode): string {
  if (type === 'mention' && attrs?.sgid) {
    const name = kovalo_ios_fallback_text?.replace(/^@/, '') ?? '';
    return `{@}[${name}](${attrs.sgid})`;
  }
  if (type === 'hardBreak') return '\n';
  return type === 'text' ? (text ?? '') : '';
}
