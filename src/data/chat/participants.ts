import { fetchRequest } from '@/api/fetchRequest';
import { hasRecords } from '@/api/isAnswer';
import {
  flattenPages,
  nextPage,
  type CursorPagedResponse,
  type PagedResponse,
} from '@/api/query/paging';
import { useInfiniteQuery } from '@/api/query/useInfiniteQuery';
import { getMessageReactionsUrl, getRoomParticipantsUrl } from '@/api/urls/chat';
import type { ListedMember } from '@/data/members/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityList } from '@/data/session/useCommunityQuery';

import type { ChatRoom, ChatRoomParticipant } from './records';

type InRoom = { chatRoomUuid: string; communityId: number; enabled?: boolean };

export function useChatRoomParticipants({ chatRoomUuid, communityId, enabled }: InRoom) {
  const { records, ...list } = useCommunityList<ChatRoomParticipant>(
    ['get-chat-room-participants', chatRoomUuid],
    (ofCommunity, pageParam) =>
      getRoomParticipantsUrl({ communityId: ofCommunity, chatRoomUuid, pageParam }),
    { communityId, enabled },
  );
  return { chatRoomParticipants: records, ...list };
}

export const isGroupRoom = (room: Pick<ChatRoom, 'chat_room_participants_count'>) =>
  room.chat_room_participants_count > 2;

/** Whether the member moderates the room and nobody else does. */
export async function isOnlyModerator(communityId: number, chatRoom: ChatRoom): Promise<boolean> {
  const {
    current_participant: own,
    other_participants_preview: preview = [],
    chat_room_participants_count: count = 0,
    uuid: chatRoomUuid,
  } = chatRoom;
  const isAnother = ({ id, moderator }: ChatRoomParticipant) => moderator && id !== own?.id;
  if (!own?.moderator || preview.some(isAnother)) return false;

  // The preview holds only a few of a large room's people.
  let pageParam = preview.length < count - 1 ? 1 : undefined;
  while (pageParam) {
    const url = getRoomParticipantsUrl({ communityId, chatRoomUuid, pageParam });
    const page = await fetchRequest<PagedResponse<ChatRoomParticipant>>(
      url,
      { isAnswer: hasRecords },
      true,
    );
    if (page.records.some(isAnother)) return false;
    pageParam = nextPage(page);
  }
  return true;
}

/** The members who reacted to a message with one emoji. */
export function useGetChatMessageReactions({
  emoji = '',
  messageId,
}: {
  emoji?: string;
  messageId: number | string;
}) {
  const communityId = useCommunityId();
  const { data, ...list } = useInfiniteQuery<CursorPagedResponse<ListedMember>, number | string>(
    ['get-chat-message-reactions', communityId, messageId, emoji],
    // The server expects this very word for the first page.
    ({ pageParam = 'undefined', signal }) =>
      fetchRequest(
        getMessageReactionsUrl({ communityId, messageId, emoji, pageParam }),
        { signal, isAnswer: hasRecords },
        true,
      ),
    {
      enabled: communityId !== 0 && Boolean(messageId),
      gcTime: 0,
      getNextPageParam: (page) => (page.has_next_page ? page.last_id : undefined),
    },
  );
  return {
    messageReactions: flattenPages(data),
    totalReactions: data?.pages[0]?.count ?? 0,
    ...list,
  };
}
