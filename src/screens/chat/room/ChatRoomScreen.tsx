import { useNavigation } from '@react-navigation/native';

import { useLiveAgentChats } from '@/data/agents/live';
import { toMessageId } from '@/data/chat/messageKeys';
import type { ChatRoom } from '@/data/chat/records';
import { useGetChatRoomMessagesWebSocket } from '@/data/chat/useRoomMessages';
import type { ScreenProps } from '@/routes/routes';

import { AgentChatRoom } from '../agent/AgentChatRoom';
import { ChatProviders } from './ChatProviders';
import { ChatRoomDetailsTitle } from './ChatRoomDetailsTitle';
import { ChatRoomHeader } from './ChatRoomHeader';
import { ChatRoomTemplate } from './ChatRoomTemplate';
import { ClosedRoom } from './ClosedRoom';
import { PinnedMessage } from './PinnedMessage';
import { useChatRoom } from './useChatRoom';
import { useOpenedMessage } from './useOpenedMessage';
import { useRoomReadMark } from './useRoomReadMark';

export function ChatRoomScreen(props: ScreenProps<'ChatRoomScreen'>) {
  const { chatId, chatRoom } = props.route.params;
  useLiveAgentChats();
  const uuid = chatRoom?.uuid ?? '';
  if (chatId || chatRoom?.community_bot_profile) {
    const agentChatId = Number(chatId ?? chatRoom?.id);
    return (
      <ChatProviders>
        <AgentChatRoom key={agentChatId} chatId={agentChatId} chatRoom={chatRoom} />
      </ChatProviders>
    );
  }
  return (
    <ChatProviders>
      {/* A notification may lead from one room to another on the same screen. */}
      <Room key={uuid} chatRoomUuid={uuid} {...props} />
    </ChatProviders>
  );
}

const isWhole = (room: Partial<ChatRoom> | undefined): room is ChatRoom =>
  Boolean(room?.chat_room_name);

function Room({
  chatRoomUuid,
  route: { params },
}: ScreenProps<'ChatRoomScreen'> & { chatRoomUuid: string }) {
  const navigation = useNavigation();
  const { openAgain, ...opened } = useOpenedMessage(toMessageId(params.scrollToMessageId));
  const messages = useGetChatRoomMessagesWebSocket({
    chatRoomUuid,
    messageId: opened.scrollToMessageId,
  });
  const room = useChatRoom({ chatRoomUuid });
  const { chatDetails } = room;
  // The list of chats passes its record on, so that the room has its name at once, also offline.
  const knownRoom = chatDetails ?? (isWhole(params.chatRoom) ? params.chatRoom : undefined);
  const onReachNewest = useRoomReadMark(chatRoomUuid, { ...messages, ...opened });

  if (room.isRefused) return <ClosedRoom chatRoomUuid={chatRoomUuid} />;

  const pinned = chatDetails?.pinned_message;
  const openPinned = () => {
    // Replies can be pinned, too.
    if (pinned?.parent_message_id) {
      const thread = { message: pinned, roomName: chatDetails?.chat_room_name, isMember: true };
      return navigation.navigate('ChatThreadScreen', thread);
    }
    openAgain();
    navigation.navigate('ChatRoomScreen', {
      chatRoom: chatDetails,
      scrollToMessageId: pinned?.id,
    });
  };
  return (
    <ChatRoomTemplate
      messages={messages}
      room={room}
      draftKey={chatRoomUuid}
      roomName={knownRoom?.chat_room_name}
      parentMessageId={toMessageId(params.parentMessageId)}
      {...opened}
      onReachNewest={onReachNewest}
      customHeader={
        <ChatRoomHeader title={knownRoom && <ChatRoomDetailsTitle chatRoom={knownRoom} />}>
          {pinned && <PinnedMessage pinnedMessage={pinned} onPress={openPinned} />}
        </ChatRoomHeader>
      }
    />
  );
}
