import { removeGreeting } from '@/data/drafts/greeting';
import type { Author } from '@/data/posts/records';
import { getMentionElementForRichTextInput } from '@/richText/composer/chips/chips';
import type { EditorHtml } from '@/richText/composer/editorTypes';

/**
 * Begins the text with the name of the one who is answered, in place of whoever was greeted before.
 * What has been typed stays. Without an author nobody is greeted.
 */
export function greet(typed: EditorHtml, author?: Author, greetedSgid?: string): EditorHtml {
  const text = removeGreeting(typed, greetedSgid);
  const { name = '', rich_text_field_sgid: sgid } = author ?? {};
  if (!sgid) return text;
  // Always the same: whoever taps "Reply" twice has written the same text.
  const chip = getMentionElementForRichTextInput({ name, sgid, randomMentionKey: 'greeting' });
  return text ? text.replace(/^(<div[^>]*>)?/, (line) => line + chip) : `<div>${chip}</div>`;
}
