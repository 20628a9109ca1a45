import { useGetChatRoomMessagesWebSocket } from '@/data/chat/useRoomMessages';
import { ChatProviders } from '@/screens/shared/chat/room/ChatProviders';
import { ChatRoomTemplate } from '@/screens/shared/chat/room/ChatRoomTemplate';
import { useChatRoom } from '@/screens/shared/chat/room/useChatRoom';

/** What members say about a lesson: a room of its own. Another lesson wants another component. */
export const CourseLessonCommentsScreen = (room: { chatRoomUuid: string }) => (
  <ChatProviders>
    <Comments {...room} />
  </ChatProviders>
);

function Comments({ chatRoomUuid }: { chatRoomUuid: string }) {
  const messages = useGetChatRoomMessagesWebSocket({ chatRoomUuid });
  const room = useChatRoom({ chatRoomUuid });
  return (
    <ChatRoomTemplate
      messages={messages}
      room={room}
      draftKey={chatRoomUuid}
      shouldEnableBookmarks={false}
    />
  );
}
