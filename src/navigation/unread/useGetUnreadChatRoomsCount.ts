import { fetchRequest } from '@/api/fetchRequest';
import { useQuery } from '@/api/query/useQuery';
import { getUnreadChatRoomsUrl } from '@/api/urls/chat';

import { useCommunityId } from './useCommunityId';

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
