import { useGetChatRoomMessagesWebSocket } from '@/data/chat/useRoomMessages';
import { ChatProviders } from '@/screens/chat/room/ChatProviders';
import { ChatRoomTemplate } from '@/screens/chat/room/ChatRoomTemplate';
import { useChatRoom } from '@/screens/chat/room/useChatRoom';
import { useOpenedMessage } from '@/screens/chat/room/useOpenedMessage';

type Room = {
  chatRoomUuid: string;
  /** The comment whose thread opens above the others. */
  parentMessageId: number | undefined;
};

/** What members say about a lesson: a room of its own. Another lesson wants another component. */
export const CourseLessonCommentsScreen = (room: Room) => (
  <ChatProviders>
    <Comments {...room} />
  </ChatProviders>
);

function Comments({ chatRoomUuid, parentMessageId }: Room) {
  const { openAgain: _openAgain, ...opened } = useOpenedMessage(parentMessageId);
  const messages = useGetChatRoomMessagesWebSocket({
    chatRoomUuid,
    messageId: opened.scrollToMessageId,
  });
  const room = useChatRoom({ chatRoomUuid });
  return (
    <ChatRoomTemplate
      messages={messages}
      room={room}
      draftKey={chatRoomUuid}
      shouldEnableBookmarks={false}
      parentMessageId={parentMessageId}
      {...opened}
    />
  );
}
