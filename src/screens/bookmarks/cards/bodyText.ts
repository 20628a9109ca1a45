import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

export const joinLines = (text: string | null | undefined) => asText(text).replace(/\r?\n/g, ' ');

/** Stands for what somebody attached without a word. */
export function getAttachmentText(attachmentCount: number | null | undefined) {
  const count = attachmentCount ?? 0;
  return `${count} ${t('bookmarks.attachment', { count })}`;
}
