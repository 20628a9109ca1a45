import { replaceEqualDeep } from '@tanstack/react-query';

import { fetchRequest } from '@/api/fetchRequest';
import { hasRecords } from '@/api/isAnswer';
import { eachMinuteInSight } from '@/api/query/inSight';
import { useInfiniteQuery } from '@/api/query/useInfiniteQuery';
import { RefusedError } from '@/api/RefusedError';
import { getChatRoomMessage, getChatRoomMessages, getMessageDetailsUrl } from '@/api/urls/chat';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCommunityQuery } from '@/data/session/useCommunityQuery';

import { ROOM_KEY, MESSAGE_KEY } from './keys';
import { getChatRoomMessagesKey, toMessageId, type MessageListId } from './messageKeys';
import {
  joinHeldPages,
  REFETCHED_PAGES,
  roomPaging,
  threadPaging,
  type CachedMessages,
  type MessagePage,
} from './messagePaging';
import type { ChatRoom, ChatRoomMessage } from './records';

/** The cached answer about a room. */
export type ChatRoomDetails = { chat_room?: ChatRoom };

export function useGetChatRoomDetails({
  chatRoomUuid,
  isEnabled = true,
}: {
  chatRoomUuid: string;
  isEnabled?: boolean;
}) {
  const { data, error, refetch, isLoading, isFetching } = useCommunityQuery<ChatRoomDetails>(
    [ROOM_KEY, chatRoomUuid],
    (communityId) => getMessageDetailsUrl({ communityId, chatRoomUuid }),
    {
      isAnswer: ({ chat_room }) => Boolean(chat_room),
      enabled: isEnabled && Boolean(chatRoomUuid),
      refetchInterval: eachMinuteInSight,
    },
  );
  return {
    data: data?.chat_room,
    /** The room is gone, or closed to the member. */
    isRefused: !data && error instanceof RefusedError,
    refetch,
    isLoading,
    isFetching,
  };
}

type Message = { chatRoomUuid: string; id: number; enabled?: boolean };

/** One message, such as the one that a thread hangs off; null once it is deleted. */
export const useGetChatMessage = ({ chatRoomUuid, id, enabled }: Message) =>
  useCommunityQuery<ChatRoomMessage | null>(
    [MESSAGE_KEY, chatRoomUuid, id],
    (communityId) => getChatRoomMessage({ communityId, chatRoomUuid, id }),
    { enabled, refetchInterval: eachMinuteInSight, isAnswer: (message) => Boolean(message?.id) },
  );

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

  const query = useInfiniteQuery<MessagePage, number | null>(
    getChatRoomMessagesKey({ ...list, communityId }),
    ({ pageParam, signal }) =>
      fetchRequest(
        getChatRoomMessages({
          communityId,
          chatRoomUuid,
          id: pageParam ?? undefined,
          parentMessageId,
        }),
        // A failure must not pass for an empty page, which would look like the beginning of the
        // room.
        { signal, isSilent: Boolean(pageParam) && pageParam !== messageId, isAnswer: hasRecords },
        true,
      ),
    {
      ...(parentMessageId ? threadPaging : roomPaging),
      initialPageParam: messageId,
      enabled: isEnabled && Boolean(communityId && chatRoomUuid),
      // Not cached: a room that is opened again begins at its newest messages.
      gcTime: 0,
      pages: REFETCHED_PAGES,
      // Polling, because no live event reports an edited message.
      refetchInterval: eachMinuteInSight,
      structuralSharing: (held, answer) =>
        replaceEqualDeep(held, joinHeldPages(held as CachedMessages, answer as CachedMessages)),
    },
  );
  // Here `isRefetching` is also true while a further page loads.
  return { ...query, isRefetching: query.isFetching && !query.isLoading };
}
