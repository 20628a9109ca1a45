import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

type Written = { body?: string | null; attachment_count?: number | null };

export const joinLines = (text: string | null | undefined) => asText(text).replace(/\r?\n/g, ' ');

/** What somebody wrote, or else how much they attached. */
export const getBodyText = ({ body, attachment_count }: Written) =>
  joinLines(body) || getAttachmentText(attachment_count);

export function getAttachmentText(attachmentCount: number | null | undefined) {
  const count = attachmentCount ?? 0;
  return `${count} ${t('bookmarks.attachment', { count })}`;
}
