import { asList } from '@/api/query/asList';
import { getSignedIds } from '@/data/uploads/getSignedIds';
import type { ComposerAttachment } from '@/data/uploads/records';

import { isBlock, isTextBlock } from './blocks';
import { convertHtmlToTipTapContent } from './convertHtmlToTipTapContent';
import type { RichTextBody, TipTapDoc, TipTapNode } from './records';

/** All that a document says: its words, line by line, and whom or what it mentions. */
const readAloud = (document: TipTapDoc | null | undefined) => {
  const read = ({ type, text, attrs, content }: TipTapNode): string => {
    if (type === 'text') return text ?? '';
    if (type === 'hardBreak') return '\n';
    return attrs?.sgid ? `<${attrs.sgid}>` : asList(content).map(read).join('');
  };
  const lines = asList(document?.content).map(read);
  return lines.join('\n').replace(/\s+/g, ' ').trim();
};

const sort = (ids: string[]) => [...ids].sort().join();

type Body =
  | (Pick<RichTextBody, 'body'> & { attachments?: { signed_id: string }[] | null })
  | null
  | undefined;

/** The same with all that shapes it: lines, formatting and addresses. */
const spell = ({ type, text, marks, attrs, content }: TipTapNode): string => {
  if (type === 'hardBreak') return '\n';
  const shape = asList(marks).map((mark) => `${mark.type} ${mark.attrs?.href ?? ''}`);
  // By letters, as the platform may join or part texts of one format.
  const letters = [...(text ?? '')].map((letter) => (letter === '\n' ? letter : shape + letter));
  const inside = asList(content).map(spell).join('');
  return (
    letters.join('') +
    (attrs?.sgid ? `<${attrs.sgid}>` : inside) +
    (isTextBlock({ type }) ? '\n' : '')
  );
};

/** Whether a stored text looks as it was written, too: an edit may change nothing but that. */
export function isSameText(stored: TipTapDoc | null | undefined, written: TipTapDoc) {
  const [one, other] = [stored, written].map((document) =>
    asList(document?.content).flatMap((node) => (isBlock(node) ? [] : spell(node))),
  );
  return one!.join('') === other!.join('');
}

/** Whether two bodies say the same, to the same people, with the same files. */
export const isSameBodyAs = (stored: Body, body: TipTapDoc | null | undefined, fileIds: string[]) =>
  readAloud(stored?.body) === readAloud(body) &&
  sort(asList(stored?.attachments).map(({ signed_id }) => signed_id)) === sort(fileIds);

/** Whether a stored body is the one that was written in a composer. */
export const isSameBody = (
  stored: Body,
  { text, files }: { text: string; files: readonly ComposerAttachment[] },
) => isSameBodyAs(stored, convertHtmlToTipTapContent(text), getSignedIds(files));
