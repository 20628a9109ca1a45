import { useRef } from 'react';

import { beginEdit } from '@/data/chat/beginEdit';
import type { ChatRoomMessage } from '@/data/chat/records';
import { changeDraft } from '@/data/drafts/store';
import type { EditorHandle } from '@/richText/composer/editorTypes';
import { convertTipTapContentToHtml } from '@/richText/document/convertTipTapContentToHtml';
import { escapeText } from '@/richText/document/html';
import { replaceLineBreaksWithHTMLTags } from '@/richText/document/legacyText';

/** The composer's editor, and how a message gets into it. */
export function useMessageEditing(
  draftKey: string,
  /** The time that the sheet with the option "Edit" takes to close. */
  focusAfterMs: number,
) {
  const editor = useRef<EditorHandle>(null);
  return {
    editor,
    handleEditChatMessage({ chatMessage }: { chatMessage: ChatRoomMessage }) {
      const { rich_text_body, body } = chatMessage;
      const text = rich_text_body
        ? convertTipTapContentToHtml({ contents: rich_text_body.body?.content ?? [] })
        : replaceLineBreaksWithHTMLTags(escapeText(body ?? ''));
      changeDraft(draftKey, beginEdit(chatMessage, text));
      setTimeout(() => editor.current?.focusContentEditor(), focusAfterMs);
    },
  };
}
