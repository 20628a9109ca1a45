import type { RefObject } from 'react';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { t } from '@/i18n/translate';
import type { EditorHandle } from '@/richText/composer/editorTypes';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

import type { ChatRoomActions } from './useChatRoom';

type MessageComposerProps = {
  room: ChatRoomActions;
  editor: RefObject<EditorHandle | null>;
  draftKey: string;
  placeholder: string;
  sendTypingEvent: () => void;
  sendStopTypingEvent: () => void;
  /** Called before a new message stands in the list. */
  onSend: () => void;
};

/** Writes new messages, and edits the one that the member has chosen. */
export function MessageComposer({
  room: { chatMessageToEdit, editChatMessage, handleSendNewMessage },
  editor,
  draftKey,
  placeholder,
  sendTypingEvent,
  sendStopTypingEvent,
  onSend,
}: MessageComposerProps) {
  const submit = ({ body }: { body: string }, sgids: string[]) => {
    if (!body.trim() && sgids.length === 0) return undefined;
    if (chatMessageToEdit) return editChatMessage({ body });
    onSend();
    return handleSendNewMessage({ body, sgids });
  };
  return (
    <AnimatedKeyboardAwareView>
      <RichTextFixedInput
        forwardRef={editor}
        onInputSubmit={submit}
        placeholder={placeholder}
        // An edited message is no draft; the draft comes back after it.
        draftKey={chatMessageToEdit ? undefined : draftKey}
        canAttach={!chatMessageToEdit}
        attachmentKeyToUse="signed"
        shouldShowSpaceMention
        confirmModalText={t('chat.confirmModal')}
        sendTypingEvent={sendTypingEvent}
        sendStopTypingEvent={sendStopTypingEvent}
      />
    </AnimatedKeyboardAwareView>
  );
}
