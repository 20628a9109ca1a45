import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { isBeingSent } from '@/data/chat/pendingMessages';
import type { ChatRoomMessage } from '@/data/chat/records';
import type { useChatThreadWebSocket } from '@/data/chat/useRoomMessages';
import { useHasWords } from '@/data/writing/useHasWords';
import { t } from '@/i18n/translate';

import { ChatCard } from '../card/ChatCard';
import { MessageList, type MessageListHandle } from '../messageList/MessageList';
import { getMessageRows } from '../messageList/rows';
import { TypingIndicator } from '../messageList/TypingIndicator';
import { MessageComposer } from './MessageComposer';
import type { ChatRoomActions } from './useChatRoom';
import { useMessageEditing } from './useMessageEditing';

type ChatThreadTemplateProps = {
  /** The one that is replied to; some ways here know only its ids at first. */
  message: Partial<ChatRoomMessage>;
  replies: ReturnType<typeof useChatThreadWebSocket>;
  room: ChatRoomActions;
  /** Told when the newest reply comes into sight, and when it leaves it. */
  onReachNewest: (isAtNewest: boolean) => void;
  draftKey: string;
  isMember?: boolean;
  canWrite: boolean;
};

export function ChatThreadTemplate({
  message,
  replies,
  room,
  onReachNewest,
  draftKey,
  isMember,
  canWrite,
}: ChatThreadTemplateProps) {
  const { chatMessages, getRowKey, ...live } = replies;
  const { background } = useTheme();
  const list = useRef<MessageListHandle>(null);
  const editing = useMessageEditing(draftKey, 200);
  const hasWords = useHasWords(draftKey);

  const cardProps = {
    allowReplyInThread: false,
    chatDetails: room.chatDetails,
    handleEditChatMessage: editing.handleEditChatMessage,
    inputRef: editing.editor,
    isMember,
    onPressReaction: room.onPressReaction,
    onLongPressReaction: room.onLongPressReaction,
  };
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <MessageList
        ref={list}
        {...live}
        onReachNewest={onReachNewest}
        rows={getMessageRows(chatMessages, { getKey: getRowKey, hasDayTitles: false })}
        renderMessage={(reply) => (
          <ChatCard chatMessage={reply} isSending={isBeingSent(reply)} {...cardProps} />
        )}
        head={
          <>
            {message.sender && (
              <ChatCard
                chatMessage={message as ChatRoomMessage}
                hasToShowReplies={false}
                {...cardProps}
              />
            )}
            {chatMessages.length > 0 && <ReplyCount count={chatMessages.length} />}
          </>
        }
      />
      <TypingIndicator names={live.typingParticipants} />
      {(canWrite || hasWords) && (
        <MessageComposer
          room={room}
          editor={editing.editor}
          draftKey={draftKey}
          roomName={room.chatDetails?.chat_room_name}
          newestId={live.newestId}
          placeholder={t('chatThread.addAReply')}
          isLoading={live.isLoading}
          sendTypingEvent={live.sendTypingEvent}
          sendStopTypingEvent={live.sendStopTypingEvent}
          onSend={() => list.current?.scrollToNewest()}
        />
      )}
    </View>
  );
}

function ReplyCount({ count }: { count: number }) {
  const { labels, border } = useTheme();
  const noun = t(count === 1 ? 'chatThread.reply' : 'chatThread.replies');
  return (
    <View style={[styles.count, { borderColor: border.primary }]}>
      <Display
        type="subhead-semibold"
        color={labels.tertiary}
        textAlign="left"
        accessibilityLabel="Reply Count"
      >
        {`${count} ${noun}`}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  count: {
    marginHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
