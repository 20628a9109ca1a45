import { asList } from '@/api/query/asList';
import type { RichTextBody, TipTapDoc, TipTapNode } from '@/data/richText/records';
import { asText } from '@/utils/asText';

export const convertTipTapContentToPlainText = (nodes: TipTapNode[] | null | undefined): string =>
  asList(nodes)
    .map(({ type, text }) => {
      if (type === 'hardBreak') return '\n';
      return type === 'text' ? asText(text) : '';
    })
    .join('');

/** What a message says, as older records hold it. */
export const getPlainText = (document: TipTapDoc | null | undefined): string =>
  asList(document?.content)
    .map((node) =>
      convertTipTapContentToPlainText(node.type === 'paragraph' ? node.content : [node]),
    )
    .join('');

/** Whether a stored body is the one that was sent: nothing but its text and its files tells. */
export const isSameBody = (
  stored: RichTextBody | null | undefined,
  sent: TipTapDoc | null | undefined,
  files: readonly unknown[] = [],
) =>
  getPlainText(stored?.body) === getPlainText(sent) &&
  asList(stored?.attachments).length === files.length;
