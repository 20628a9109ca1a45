import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import apiClient from '@/api/query/apiClient';
import { readSocketEvent } from '@/api/socketFrames';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useWebsocket } from '@/data/session/useWebsocket';

import { updateChatRoomMessagesCache } from './messageCache';
import { useChatRoomListApi } from './queries';
import type { ChatRoom } from './records';
import { applyRoomListEvent, type RoomListEvent } from './roomListEvents';

type Options = { enabled?: boolean; searchText?: string };

type ShownRooms = { communityId: number; answer?: object; rooms: ChatRoom[] };

/** The member's chat rooms, kept current by the platform's live events. */
export function useChatRoomListWebsocket({ enabled = true, searchText }: Options) {
  const queryClient = useQueryClient();
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;

  // What shows is the last answer with the events since then. It stays while another search is
  // loading, but not in another community.
  const [shown, setShown] = useState<ShownRooms>({ communityId, rooms: [] });
  const query = useChatRoomListApi({
    enabled,
    query: searchText,
    // An answer equal to the last one is the same record, yet it ends what events have changed.
    onSuccess: () => setShown((current) => ({ ...current, answer: undefined })),
  });
  if (query.data ? query.data !== shown.answer : communityId !== shown.communityId) {
    setShown({ communityId, answer: query.data, rooms: query.chatRoomList });
  }

  const apply = (event: RoomListEvent) => {
    // The badge also counts rooms further down than the list is loaded.
    if (event.event === 'newMessage') {
      void apiClient.refetchQueries(['get-unread-chat-rooms', communityId]);
    }
    const message = event.event === 'newMessage' ? event.json_message : undefined;
    const room = shown.rooms.find(({ uuid }) => uuid === message?.chat_room_uuid);
    if (message && room) {
      void query.refetch();
      updateChatRoomMessagesCache({
        chatRoomUuid: room.uuid,
        chatDetails: room,
        chatMessage: message,
        queryClient,
        communityId,
      });
    }
    setShown((current) => ({ ...current, rooms: applyRoomListEvent(current.rooms, event) }));
  };

  const { ws } = useWebsocket({
    channel: 'ChatRoomChannel',
    onMessageReceived: (frame) => {
      try {
        const event = readSocketEvent<RoomListEvent>(frame);
        if (event) apply(event);
      } catch (error) {
        console.error('Error processing WebSocket message:', error);
      }
    },
  });

  return {
    chatRoomList: shown.rooms,
    ws,
    refetch: query.refetch,
    isLoading: query.isLoading,
    fetchNextPage: query.fetchNextPage,
    hasNextPage: query.hasNextPage,
    isRefetching: query.isRefetching,
    isFetchingNextPage: query.isFetchingNextPage,
  };
}
