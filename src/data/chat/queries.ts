import { fetchRequest } from '@/api/fetchRequest';
import { usePagedList } from '@/api/query/usePagedList';
import { useQuery } from '@/api/query/useQuery';
import { getChatRoomListUrl, getMessagesUrl, getUnreadChatRoomsUrl } from '@/api/urls/chat';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { ChatRoom } from './records';

type Options = { enabled?: boolean; query?: string };

/** The member's chat rooms, or those that a search text finds. */
export function useChatRoomListApi({ enabled = true, query = '' }: Options) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const { records, ...list } = usePagedList<ChatRoom>(
    ['get-messages', communityId, query || undefined],
    (pageParam) =>
      query
        ? getChatRoomListUrl({ communityId, pageParam, query })
        : getMessagesUrl({ communityId, pageParam }),
    {
      enabled: enabled && communityId !== 0,
      // The rows stay while another search is loading, but not in another community.
      placeholderData: (rows, former) => (former?.queryKey[1] === communityId ? rows : undefined),
    },
  );
  return { chatRoomList: records.filter((room) => room.last_message), ...list };
}

/** The list that the messages tab shows; `useLiveRoomList` keeps it current. */
export const useChatRoomListWebsocket = ({
  enabled,
  searchText,
}: {
  enabled?: boolean;
  searchText?: string;
}) => useChatRoomListApi({ enabled, query: searchText });

export type UnreadChatRooms = { chat_rooms?: unknown[] };

export function useGetUnreadChatRoomsCount(ofCommunity?: number) {
  const communityId = useCommunityId(ofCommunity);
  const { data, isLoading, refetch } = useQuery(
    ['get-unread-chat-rooms', communityId],
    ({ signal }) =>
      fetchRequest<UnreadChatRooms>(getUnreadChatRoomsUrl({ communityId }), { signal }, true),
    { enabled: communityId !== 0 },
  );
  return { unreadChatRoomsCount: data?.chat_rooms?.length ?? 0, isLoading, refetch };
}
