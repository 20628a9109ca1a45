import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { keepThreadReply } from '@/data/chat/keepThreadReply';
import { useGetChatMessage } from '@/data/chat/messageQueries';
import { useChatThreadWebSocket } from '@/data/chat/useRoomMessages';
import { getChatPlace } from '@/data/writing/places';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { ChatProviders } from '@/screens/shared/chat/room/ChatProviders';
import { useChatRoom } from '@/screens/shared/chat/room/useChatRoom';

import { ChatThreadTemplate } from './ChatThreadTemplate';
import { renderChatThreadTitle } from './chatThreadTitle';
import { useThreadReadMark } from './useThreadReadMark';

type Props = ScreenProps<'ChatThreadScreen'>;

/** A message with the replies to it. */
export function ChatThreadScreenWithTheme(props: Props) {
  const { message } = props.route.params;
  return (
    <ChatProviders>
      <ChatThreadScreen
        // Another thread may open in this one's place.
        key={`${message.chat_room_uuid} ${message.parent_message_id ?? message.id}`}
        {...props}
      />
    </ChatProviders>
  );
}

function ChatThreadScreen({ navigation, route }: Props) {
  const { message, roomName = '', isMember, shouldShowMessagingDisabledMessage } = route.params;
  const chatRoomUuid = message.chat_room_uuid ?? '';
  // Bookmarks and notifications lead to a reply.
  const parentMessageId = message.parent_message_id ?? message.id;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerBackTitle: t('chatThread.back'),
      headerTitleAlign: 'center',
      headerTitle: () => renderChatThreadTitle(roomName),
    });
  }, [navigation, roomName]);

  const parent = useGetChatMessage({ chatRoomUuid, id: parentMessageId });
  const draftKey = getChatPlace(chatRoomUuid, parentMessageId);
  const isDeleted = parent.data === null;
  const close = useEffectEvent(() => {
    void keepThreadReply(chatRoomUuid, parentMessageId);
    if (navigation.canGoBack()) navigation.goBack();
  });
  useEffect(() => {
    if (isDeleted) close();
  }, [isDeleted]);

  const replies = useChatThreadWebSocket({ chatRoomUuid, parentMessageId });
  const room = useChatRoom({ chatRoomUuid, parentMessageId });
  const onReachNewest = useThreadReadMark(parent.data, replies);
  return (
    <ChatThreadTemplate
      message={parent.data?.id ? parent.data : message}
      replies={{ ...replies, isLoading: replies.isLoading || parent.isLoading }}
      room={room}
      onReachNewest={onReachNewest}
      draftKey={draftKey}
      isMember={isMember}
      canWrite={Boolean(isMember) && !shouldShowMessagingDisabledMessage}
    />
  );
}
