import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useGetChatMessage } from '@/data/chat/messageQueries';
import { useChatThreadWebSocket } from '@/data/chat/useRoomMessages';
import { getChatPlace } from '@/data/writing/places';
import { useHasWords } from '@/data/writing/useHasWords';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';

import { ChatProviders } from './ChatProviders';
import { ChatThreadTemplate } from './ChatThreadTemplate';
import { renderChatThreadTitle } from './chatThreadTitle';
import { useChatRoom } from './useChatRoom';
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
  const hasWords = useHasWords(draftKey);
  const isDeleted = parent.data === null && hasWords !== undefined;
  const leave = useEffectEvent(() => {
    // Nothing leads back to what is written here.
    if (hasWords) showAlert(t('chatThread.deleted'));
    else if (navigation.canGoBack()) navigation.goBack();
  });
  useEffect(() => {
    if (isDeleted) leave();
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
