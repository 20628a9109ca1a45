import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { asList } from '@/api/query/asList';
import { useTheme } from '@/components/theme/useTheme';
import { isBeingSent } from '@/data/chat/pendingMessages';
import type { useGetChatRoomMessagesWebSocket } from '@/data/chat/useRoomMessages';
import { useHasWords } from '@/data/writing/useHasWords';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';

import { ChatCard } from '../card/ChatCard';
import { continuesMessage } from '../messageList/continuesMessage';
import { InlineRecipients } from '../messageList/InlineRecipients';
import { MessageList, type MessageListHandle } from '../messageList/MessageList';
import { MessagingDisabledMessage, NotMemberMessage } from '../messageList/notices';
import { getMessageRows, startOfToday } from '../messageList/rows';
import { TypingIndicator } from '../messageList/TypingIndicator';
import { MessageComposer } from './MessageComposer';
import type { ChatRoomActions } from './useChatRoom';
import { useMessageEditing } from './useMessageEditing';
import { useOpenedThread } from './useOpenedThread';

type ChatRoomTemplateProps = {
  messages: ReturnType<typeof useGetChatRoomMessagesWebSocket>;
  room: ChatRoomActions;
  /** The composer keeps its draft under the room's uuid. */
  draftKey: string;
  /** By default as the room's record says. */
  roomName?: string;
  /** The member has to join the space first. */
  shouldShowNotMemberMessage?: boolean;
  shouldEnableBookmarks?: boolean;
  /** The message to open the list at. */
  scrollToMessageId?: number;
  /** Changes when the member wants to see that message again. */
  openingKey?: string | number;
  /** The message whose thread opens above the room. */
  parentMessageId?: number;
  /** Leads back to the newest messages, when the list was opened further up. */
  onLeaveMessage?: () => void;
  /** Told when the newest loaded message comes into sight, and when it leaves it. */
  onReachNewest?: (isAtNewest: boolean) => void;
  /** Drawn over the top of the list. */
  customHeader?: ReactNode;
};

/** A room: its messages, who is typing, and the composer or what stands in its place. */
export function ChatRoomTemplate({
  messages,
  room,
  draftKey,
  roomName: givenName,
  shouldShowNotMemberMessage = false,
  shouldEnableBookmarks = true,
  scrollToMessageId,
  openingKey,
  parentMessageId,
  onLeaveMessage,
  onReachNewest,
  customHeader,
}: ChatRoomTemplateProps) {
  const { chatMessages, findThread, getRowKey, sendTypingEvent, ...live } = messages;
  const { chatDetails } = room;
  const roomName = givenName ?? chatDetails?.chat_room_name;
  const { background } = useTheme();
  const { top } = useSafeAreaInsets();
  const today = useAsOfNow(startOfToday);
  const list = useRef<MessageListHandle>(null);
  const editing = useMessageEditing(draftKey, 500);
  const hasWords = useHasWords(draftKey);

  const isMember = !shouldShowNotMemberMessage;
  const isMessagingDisabled = Boolean(
    chatDetails &&
    !live.isLoading &&
    !(chatDetails.current_participant?.can_send_message_in_room ?? chatDetails.current_participant),
  );
  // Whoever comes for a thread means that, and must not write to the whole room, also when that has
  // failed to load and comes later.
  const isRoomThere = Boolean(chatDetails) && !live.isLoading && !live.hasFailed;
  const [metThread, setMetThread] = useState<number>();
  if (isRoomThere && metThread !== parentMessageId) setMetThread(parentMessageId);
  const awaitsThread = Boolean(parentMessageId) && parentMessageId !== metThread && !isRoomThere;
  const thread = findThread(parentMessageId);
  const stayInRoom = useOpenedThread(
    // Waits for the room's record, which tells the thread's name and whether the member may write.
    chatDetails && thread,
    {
      roomName: roomName ?? '',
      isMember,
      shouldShowMessagingDisabledMessage: isMessagingDisabled,
    },
    // Only where the list opens at it.
    isRoomThere && !thread && Boolean(parentMessageId) && scrollToMessageId === parentMessageId,
  );

  const scrollToNewest = () => {
    if (live.hasPreviousPageMessages) onLeaveMessage?.();
    else list.current?.scrollToNewest();
  };
  // Messages wait for the room's record, on which the height of the header depends. A member who
  // has sent something sees it at once.
  const [hasSent, setHasSent] = useState(false);
  const hasThreadFailed = awaitsThread && !room.isLoading && !chatDetails;
  const shownMessages = (room.isLoading && !hasSent) || hasThreadFailed ? [] : chatMessages;
  const headerHeight = chatDetails?.pinned_message ? 110 : 60;
  const recipients = chatDetails && live.isComplete && (
    <InlineRecipients
      recipientsCount={chatDetails.chat_room_participants_count}
      recipientsPreview={asList(chatDetails.other_participants_preview)}
    />
  );

  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <MessageList
        key={`${scrollToMessageId} ${openingKey}`}
        ref={list}
        {...live}
        isLoading={live.isLoading || room.isLoading}
        hasFailed={live.hasFailed || hasThreadFailed}
        rows={getMessageRows(shownMessages, {
          today,
          getKey: getRowKey,
          continues: continuesMessage,
        })}
        renderMessage={(message, isGrouped) => (
          <ChatCard
            chatMessage={message}
            chatDetails={chatDetails}
            handleEditChatMessage={editing.handleEditChatMessage}
            inputRef={editing.editor}
            isMember={isMember}
            isSending={isBeingSent(message)}
            roomName={roomName}
            shouldEnableBookmarks={shouldEnableBookmarks}
            shouldGroupMessage={isGrouped}
            shouldHighlight={message.id === scrollToMessageId}
            onPressReaction={room.onPressReaction}
            onLongPressReaction={room.onLongPressReaction}
          />
        )}
        beginning={recipients || null}
        paddingTop={customHeader ? top + headerHeight : 0}
        openAtId={scrollToMessageId}
        onReachNewest={onReachNewest}
      />
      <TypingIndicator names={live.typingParticipants} />
      {isMessagingDisabled && <MessagingDisabledMessage />}
      {!isMessagingDisabled && !isMember && <NotMemberMessage />}
      {((!isMessagingDisabled && isMember) || hasWords) && (
        <MessageComposer
          room={room}
          editor={editing.editor}
          draftKey={awaitsThread ? '' : draftKey}
          roomName={roomName}
          newestId={live.newestId}
          placeholder={t('chat.placeholder')}
          isLoading={live.isLoading}
          sendTypingEvent={() => {
            stayInRoom();
            sendTypingEvent();
          }}
          sendStopTypingEvent={live.sendStopTypingEvent}
          onSend={() => {
            if (room.isLoading) setHasSent(true);
            scrollToNewest();
          }}
        />
      )}
      {customHeader}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
