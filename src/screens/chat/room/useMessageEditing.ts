import { useRef } from 'react';

import { useAskFirst } from '@/components/sheets/useAskFirst';
import type { ChatRoomMessage } from '@/data/chat/records';
import { startEdit } from '@/data/writing/changes';
import { changeDraft, getDraft } from '@/data/writing/store';
import { isUntouched } from '@/data/writing/written';
import { t } from '@/i18n/translate';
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
  const askFirst = useAskFirst();
  return {
    editor,
    handleEditChatMessage({ chatMessage }: { chatMessage: ChatRoomMessage }) {
      const { rich_text_body, body } = chatMessage;
      const text = rich_text_body
        ? convertTipTapContentToHtml({ contents: rich_text_body.body?.content ?? [] })
        : replaceLineBreaksWithHTMLTags(escapeText(body ?? ''));
      const start = () => {
        changeDraft(draftKey, startEdit(chatMessage, text));
        setTimeout(() => editor.current?.focusContentEditor(), focusAfterMs);
      };
      const { edit } = getDraft(draftKey) ?? {};
      const isOther = edit && edit.edits?.message.id !== chatMessage.id && !isUntouched(edit);
      if (!isOther) return start();
      const question = { title: t('modal.discardQuestion'), action: t('modal.discard') };
      setTimeout(() => askFirst(question, start), focusAfterMs);
    },
  };
}
