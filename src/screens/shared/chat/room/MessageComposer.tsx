import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

import { EditNotice } from './EditNotice';
import type { ChatRoomActions } from './useChatRoom';
import type { MessageEditing } from './useMessageEditing';

type MessageComposerProps = {
  room: ChatRoomActions;
  editing: MessageEditing;
  draftKey: string;
  placeholder: string;
  sendTypingEvent: () => void;
  sendStopTypingEvent: () => void;
  /** Called before a new message stands in the list. */
  onSend: () => void;
  /** The messages haven't come yet. */
  isLoading: boolean;
};

/** Writes new messages, and edits the one that the member has chosen. */
export function MessageComposer({
  room: { handleSendNewMessage, findSentMessage },
  editing: { editor, submitEdit, cancelEdit },
  draftKey,
  placeholder,
  sendTypingEvent,
  sendStopTypingEvent,
  onSend,
  isLoading,
}: MessageComposerProps) {
  const { background, border } = useTheme();
  const isTurn = useTurnAfterMessages(isLoading);
  const submit = ({ body }: { body: string }, sgids: string[]) => {
    if (!body.trim() && sgids.length === 0) return undefined;
    if (submitEdit) return submitEdit(body);
    onSend();
    return handleSendNewMessage({ body, sgids });
  };
  if (!isTurn) {
    const colors = { backgroundColor: background.primary, borderColor: border.primary };
    return <View style={[styles.place, colors]} />;
  }
  return (
    <AnimatedKeyboardAwareView>
      {submitEdit && <EditNotice onCancel={cancelEdit} />}
      <RichTextFixedInput
        forwardRef={editor}
        findSent={findSentMessage}
        onInputSubmit={submit}
        placeholder={placeholder}
        // An edited message is no draft; the draft comes back after it.
        draftKey={submitEdit ? undefined : draftKey}
        canAttach={!submitEdit}
        attachmentKeyToUse="signed"
        shouldShowSpaceMention
        confirmModalText={t('chat.confirmModal')}
        sendTypingEvent={sendTypingEvent}
        sendStopTypingEvent={sendStopTypingEvent}
      />
    </AnimatedKeyboardAwareView>
  );
}

const SETTLE_MS = 100;
const LONGEST_WAIT_MS = 1000;

/**
 * The editor takes as long to start as all messages to be drawn. Members come for the messages, so
 * the editor waits for them.
 */
function useTurnAfterMessages(isLoading: boolean) {
  const [isTurn, setIsTurn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTurn(true), isLoading ? LONGEST_WAIT_MS : SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isTurn;
}

const styles = StyleSheet.create({ place: { height: 54, borderTopWidth: 1 } });
