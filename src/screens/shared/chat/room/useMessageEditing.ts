import { useRef } from 'react';

import type { ChatRoomMessage } from '@/data/chat/records';
import type { EditorHandle } from '@/richText/composer/editorTypes';
import { convertTipTapContentToHtml } from '@/richText/document/convertTipTapContentToHtml';

import type { ChatRoomActions } from './useChatRoom';

/** The composer's editor, and how a message gets into it to be edited. */
export function useMessageEditing(
  { setChatMessageToEdit }: ChatRoomActions,
  /** The sheet in which the member chose to edit has to be gone. */
  focusAfterMs: number,
) {
  const editor = useRef<EditorHandle>(null);
  const handleEditChatMessage = ({ chatMessage }: { chatMessage: ChatRoomMessage }) => {
    const contents = chatMessage.rich_text_body?.body?.content ?? [];
    setChatMessageToEdit(chatMessage);
    editor.current?.setContentHTML(convertTipTapContentToHtml({ contents }));
    setTimeout(() => editor.current?.focusContentEditor(), focusAfterMs);
  };
  return { editor, handleEditChatMessage };
}
