import type { Comment } from '@/data/posts/records';
import type { CommunityMember } from '@/data/session/records';
import { getMentionElementForRichTextInput } from '@/richText/composer/chips/chips';
import type { EditorHtml } from '@/richText/composer/editorTypes';

/** A reply begins with the name of the one it answers, unless that is the member. */
export function getGreeting({ author }: Comment, viewer: CommunityMember | null): EditorHtml {
  if (!author?.rich_text_field_sgid || author.community_member_id === viewer?.id) return '';
  const { name, rich_text_field_sgid: sgid } = author;
  const randomMentionKey = String(Date.now());
  return `<div>${getMentionElementForRichTextInput({ name, sgid, randomMentionKey })}</div>`;
}
