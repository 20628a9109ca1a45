import { useRef } from 'react';

import { NotFoundError } from '@/api/RefusedError';
import type { ChatRoomMessage } from '@/data/chat/records';
import type { EditorHandle, EditorHtml } from '@/richText/composer/editorTypes';
import { convertTipTapContentToHtml } from '@/richText/document/convertTipTapContentToHtml';

import type { ChatRoomActions } from './useChatRoom';

/** The composer's editor, and how a message gets into it and out again. */
export function useMessageEditing(
  { chatMessageToEdit, setChatMessageToEdit, editChatMessage }: ChatRoomActions,
  /** Until then the sheet has gone in which the member chose to edit. */
  focusAfterMs: number,
) {
  const editor = useRef<EditorHandle>(null);

  const edit = (message: ChatRoomMessage, html: EditorHtml) => {
    setChatMessageToEdit(message);
    editor.current?.setContentHTML(html);
    setTimeout(() => editor.current?.focusContentEditor(), focusAfterMs);
  };
  return {
    editor,
    handleEditChatMessage({ chatMessage }: { chatMessage: ChatRoomMessage }) {
      const contents = chatMessage.rich_text_body?.body?.content ?? [];
      edit(chatMessage, convertTipTapContentToHtml({ contents }));
    },
    /** The draft comes back into the composer by itself. */
    cancelEdit: () => setChatMessageToEdit(undefined),
    /**
     * Absent while nothing is edited. A text that is refused goes back into the editor, apart from
     * the draft.
     */
    submitEdit:
      chatMessageToEdit &&
      ((html: EditorHtml) =>
        editChatMessage({ body: html }).catch((error: unknown) => {
          // Somebody has deleted the message: what is written may still be said as a new one.
          if (error instanceof NotFoundError) throw error;
          edit(chatMessageToEdit, html);
        })),
  };
}

export type MessageEditing = ReturnType<typeof useMessageEditing>;
