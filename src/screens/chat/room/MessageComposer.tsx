import { type RefObject, useEffect, useState } from 'react';
import { Pressable as Place, StyleSheet, View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { column } from '@/components/containers/column';
import { useTheme } from '@/components/theme/useTheme';
import type { Outgoing } from '@/data/writing/records';
import { useDraft } from '@/data/writing/store';
import { getShown } from '@/data/writing/written';
import { t } from '@/i18n/translate';
import { FirstPlaceholder } from '@/richText/composer/editor/FirstPlaceholder';
import type { EditorHandle } from '@/richText/composer/editorTypes';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

import type { ChatRoomActions } from './useChatRoom';

type MessageComposerProps = {
  room: ChatRoomActions;
  editor: RefObject<EditorHandle | null>;
  /** Empty until the room is known: nobody writes before that. */
  draftKey: string;
  roomName?: string;
  /** Of the newest message in the list. */
  newestId?: number;
  placeholder: string;
  sendTypingEvent?: () => void;
  sendStopTypingEvent?: () => void;
  /** Called before a new message stands in the list. */
  onSend?: () => void;
  /** The messages haven't come yet. */
  isLoading?: boolean;
};

/** Writes new messages, and edits the one that the member has chosen. */
export function MessageComposer({
  room: { handleSendNewMessage, findSentMessage },
  editor,
  draftKey,
  roomName,
  newestId,
  placeholder,
  sendTypingEvent,
  sendStopTypingEvent,
  onSend,
  isLoading = false,
}: MessageComposerProps) {
  const { background, border } = useTheme();
  const hasText = useDraft(draftKey, (draft) => Boolean(getShown(draft).text));
  const isTurn = useTurnAfterMessages(isLoading);
  // The member writes before reading. Without a key it isn't known where: a thread may open above.
  const [isWanted, setIsWanted] = useState(false);
  const isThere = (isTurn || isWanted) && Boolean(draftKey) && hasText !== undefined;
  useEffect(() => {
    if (isWanted && isThere) editor.current?.focusContentEditor();
  }, [isWanted, isThere, editor]);
  const isEditing = useDraft(draftKey, ({ edit }) => Boolean(edit));
  const submit = (outgoing: Outgoing) => {
    if (!outgoing.edits) onSend?.();
    return handleSendNewMessage(outgoing);
  };
  if (!isThere) {
    const colors = { backgroundColor: background.primary, borderColor: border.primary };
    return (
      <Place
        accessible={false}
        onPress={() => setIsWanted(Boolean(draftKey))}
        style={[styles.place, colors]}
      >
        <View style={column}>{!hasText && <FirstPlaceholder text={placeholder} />}</View>
      </Place>
    );
  }
  return (
    <AnimatedKeyboardAwareView>
      <RichTextFixedInput
        forwardRef={editor}
        findSent={findSentMessage}
        onInputSubmit={submit}
        // Who has emptied the field may take it for that of the next message.
        placeholder={isEditing ? t('chatThread.edit') : placeholder}
        draftKey={draftKey}
        placeName={roomName && t('writtenFor.room', { name: roomName })}
        newestId={newestId}
        canAttach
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
 * Delays the editor until the messages are drawn: it takes as long to start as all of them, and
 * members come for the messages.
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
