import { splitAtMentionTokens } from './mentionTokens';
import type { TipTapDoc, TipTapNode } from './records';

/** Line breaks stay inside the texts. */
export const convertTextWithMentionToTipTapContent = (text: string): TipTapNode[] =>
  splitAtMentionTokens(text).map((part) =>
    typeof part === 'string'
      ? { type: 'text', text: part }
      : { type: 'mention', attrs: { sgid: part.id } },
  );

/** A caption typed in a plain text field: a paragraph for each line that isn't empty. */
export const convertPlainTextToTiptap = (text: string): TipTapDoc => ({
  type: 'doc',
  content: text
    .split('\n')
    .filter((line) => line !== '')
    .map((line) => ({ type: 'paragraph', content: convertTextWithMentionToTipTapContent(line) })),
});
