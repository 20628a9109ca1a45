import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useChatRoomListWebsocket } from '@/data/chat/queries';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { AppNavigation } from '@/routes/routes';

import { ChatRoomListTemplate } from './roomList/ChatRoomListTemplate';

/** The member's chats with other members. */
export function ChatRoomListScreen() {
  const navigation = useNavigation<AppNavigation>();
  const { currentCommunityMember } = useCommunityMemberContext();
  const rooms = useChatRoomListWebsocket({});
  const { refetch } = rooms;
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  // Rooms from before messaging was switched off stay open to their members.
  const isMessagingEnabled =
    currentCommunityMember?.features?.messaging_enabled === true || rooms.chatRoomList.length > 0;

  return (
    <ChatRoomListTemplate
      chatRoomList={rooms.chatRoomList}
      isLoading={rooms.isLoading}
      isRefetching={rooms.isRefetching}
      isFetchingNextPage={rooms.isFetchingNextPage}
      isMessagingEnabled={isMessagingEnabled}
      onEndReached={() => {
        if (!rooms.isRefetching) void rooms.fetchNextPage();
      }}
      onNewChat={() => navigation.navigate('ModalNavigator', { screen: 'NewChatScreen' })}
      onOpenRoom={(chatRoom) => navigation.navigate('ChatRoomScreen', { chatRoom })}
    />
  );
}
