import { asList } from '@/api/query/asList';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { convertPlainTextToTiptap } from '@/data/richText/convertPlainTextToTiptap';
import { isSameBodyAs } from '@/data/richText/isSameBody';
import { splitAtMentionTokens } from '@/data/richText/mentionTokens';
import { getPlainText } from '@/data/richText/plainText';
import type { TrixBody } from '@/data/richText/records';
import { getSignedIds } from '@/data/uploads/getSignedIds';
import type { Written } from '@/data/writing/records';

import type { Post } from './records';

const withoutSpace = (text: string) => text.replaceAll(/\s/g, '');

/** Whether a stored post is the one that was written: in the same space, all of it, and no more. */
export function isSamePost(stored: Post, written: Written): boolean {
  const { text, files, post: { title, spaceId, arrangement } = {} } = written;
  if (stored.space.id !== spaceId) return false;
  if (withoutSpace(stored.name ?? '') !== withoutSpace(title ?? '')) return false;
  const fileIds = getSignedIds(files);
  if (arrangement) {
    const body = { body: stored.tiptap_body?.body, attachments: stored.gallery?.images };
    return isSameBodyAs(body, convertPlainTextToTiptap(text), fileIds);
  }
  const attachments = asList(stored.body?.attachments_array);
  const storedIds = attachments.flatMap((one) => (one?.type === 'file' ? one.signed_id : []));
  return (
    readLegacyBody(stored.body) === readTyped(text) &&
    storedIds.length === fileIds.length &&
    storedIds.every((id) => fileIds.includes(id))
  );
}

/** Such a body tells only the names of those whom it mentions. */
const readTyped = (text: string) =>
  withoutSpace(
    splitAtMentionTokens(text)
      .map((part) => (typeof part === 'string' ? part : `@${part.name}`))
      .join(''),
  );

/** Each placeholder stands for the next attachment. */
function readLegacyBody(body: TrixBody | null | undefined) {
  const attachments = asList(body?.attachments_array).values();
  const words = getPlainText(convertHtmlToTipTapContent(body?.html ?? ''));
  return withoutSpace(
    words.replaceAll(/\{trix-attachment-[^}]*\}/g, () => {
      const { value } = attachments.next();
      return value?.type === 'mention' ? `@${value.name}` : '';
    }),
  );
}
