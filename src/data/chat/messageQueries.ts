import { fetchRequest } from '@/api/fetchRequest';
import { keepHeldData } from '@/api/query/keepHeldData';
import { useInfiniteQuery } from '@/api/query/useInfiniteQuery';
import { getChatRoomMessages, getMessageDetailsUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import { getChatRoomMessagesKey, toMessageId, type MessageListId } from './messageKeys';
import {
  keepOldest,
  roomPaging,
  threadPaging,
  type CachedMessages,
  type MessagePage,
} from './messagePaging';
import type { ChatRoom } from './records';

/** The cached answer about a room. */
export type ChatRoomDetails = { chat_room?: ChatRoom };

export function useGetChatRoomDetails({
  chatRoomUuid,
  isEnabled = true,
}: {
  chatRoomUuid: string;
  isEnabled?: boolean;
}) {
  const { data, refetch, isLoading, isFetching } = useCommunityQuery<ChatRoomDetails>(
    ['get-chat-room-details', chatRoomUuid],
    (communityId) => getMessageDetailsUrl({ communityId, chatRoomUuid }),
    { enabled: isEnabled && Boolean(chatRoomUuid) },
  );
  return { data: data?.chat_room, refetch, isLoading, isFetching };
}

type Options = Omit<MessageListId, 'communityId'> & { isEnabled?: boolean };

/**
 * The messages of a room, or of a thread with `parentMessageId`, from the newest or from `messageId`
 * on. "Next" pages hold older messages, "previous" ones newer.
 */
export function useGetChatRoomMessages({ isEnabled = true, ...list }: Options) {
  const communityId = useCommunityId();
  const { chatRoomUuid } = list;
  const parentMessageId = toMessageId(list.parentMessageId);
  const messageId = toMessageId(list.messageId);

  const query = useInfiniteQuery<MessagePage>(
    getChatRoomMessagesKey({ ...list, communityId }),
    ({ pageParam, signal }) =>
      fetchRequest(
        getChatRoomMessages({
          communityId,
          chatRoomUuid,
          id: pageParam ?? messageId,
          parentMessageId,
        }),
        // An outage that passed for an empty page would look like the beginning of the room.
        { signal, isSilent: Boolean(pageParam) },
        true,
      ),
    {
      ...(parentMessageId ? threadPaging : roomPaging),
      enabled: isEnabled && Boolean(communityId && chatRoomUuid),
      // Who opens the room again begins at its newest messages, not with all that were read back.
      gcTime: 0,
      structuralSharing: (held, answer) =>
        keepHeldData(held, keepOldest(held as CachedMessages, answer as CachedMessages)),
    },
  );
  // Here a further page counts as a refetch, too.
  return { ...query, isRefetching: query.isFetching && !query.isLoading };
}
