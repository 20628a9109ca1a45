import type { Author } from '@/data/posts/records';
import { endReply } from '@/data/writing/changes';
import type { Draft } from '@/data/writing/records';
import { getMentionElementForRichTextInput } from '@/richText/composer/chips/chips';

type Target = { commentId: number; author: Author | undefined; isOwn: boolean };

/**
 * "Reply": what is written goes to the one who is answered, and begins with that name in place of
 * whoever was greeted before.
 */
export const beginReply =
  ({ commentId, author, isOwn }: Target) =>
  (draft: Draft): Draft => {
    const { name = '', rich_text_field_sgid } = author ?? {};
    const sgid = isOwn ? undefined : rich_text_field_sgid;
    const { text, ...rest } = endReply(draft);
    // Always the same: whoever taps "Reply" twice has written the same text.
    const chip =
      sgid && getMentionElementForRichTextInput({ name, sgid, randomMentionKey: 'greeting' });
    const greeted = text
      ? text.replace(/^(<div[^>]*>)?/, (line) => line + chip)
      : `<div>${chip}</div>`;
    return {
      ...rest,
      text: chip ? greeted : text,
      answers: { commentId, name, greetedSgid: sgid },
    };
  };
