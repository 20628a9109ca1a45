import { getRoomIdentifier } from '@/api/live/frames';
import apiClient from '@/api/query/apiClient';
import { hasNoAnswer } from '@/api/query/noAnswer';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';

import {
  getAllMessagesKey,
  getChatRoomDetailsKey,
  toMessageId,
  type MessageListId,
} from './messageKeys';
import { noteGap } from './messagePaging';
import { useGetChatRoomMessages } from './messageQueries';
import { findStored, getMessageKey, usePendingMessages } from './pendingMessages';
import type { ChatRoomMessage, PendingChatMessage } from './records';
import { handleRoomEvent } from './roomEvents';
import { getStoredMessages } from './storedMessages';
import { useTypingNames } from './useTypingNames';

/** A message of the platform, or one of the member's that is on its way there. */
export type ListedMessage = ChatRoomMessage | PendingChatMessage;

type Options = Omit<MessageListId, 'communityId'> & { isEnabled?: boolean };

/** All that a screen shows of a room's messages, kept current while it is open. The oldest first. */
export function useGetChatRoomMessagesWebSocket(options: Options) {
  const { isUserBlocked } = useBlockedUsersContext();
  const { storedMessages, pendingMessages, ...room } = useLiveMessages(options);
  const shown = storedMessages.filter(({ sender }) => !isUserBlocked(sender?.community_member_id));
  return {
    ...room,
    chatMessages: [...shown, ...pendingMessages] as ListedMessage[],
    /** Also one of a blocked member: it belongs to the conversation below it. */
    findThread: (messageId?: number) => storedMessages.find(({ id }) => id === messageId),
  };
}

type Thread = { chatRoomUuid: string; parentMessageId: number };

/** The same for the replies to a message. Those of blocked members belong to the conversation. */
export function useChatThreadWebSocket(thread: Thread) {
  const { storedMessages, pendingMessages, ...room } = useLiveMessages(thread);
  return { ...room, chatMessages: [...storedMessages, ...pendingMessages] as ListedMessage[] };
}

function useLiveMessages({ isEnabled, ...list }: Options) {
  const { chatRoomUuid } = list;
  const communityId = useCommunityId();
  const parentMessageId = toMessageId(list.parentMessageId);
  const query = useGetChatRoomMessages({ ...list, isEnabled });
  const { names, handleTypingEvent } = useTypingNames(parentMessageId);

  const lists = getAllMessagesKey(communityId, chatRoomUuid);
  const { ws } = useWebsocket({
    identifier: chatRoomUuid && getRoomIdentifier(chatRoomUuid),
    onMessageReceived(event) {
      handleTypingEvent(event);
      handleRoomEvent({ communityId, chatRoomUuid }, event);
    },
    feeds: [lists],
    onGap: () => apiClient.setQueriesData(lists, noteGap),
    // Events between the first answer and the subscription were missed: the answer may be stale.
    onSubscribed: () => apiClient.followEvent(lists),
  });

  const memberId = useCommunityMemberContext().currentCommunityMember?.id;
  const sendTyping = (action: 'typing' | 'stop_typing') => {
    if (!ws) return;
    const notice = action === 'typing' ? 'typing' : 'stop typing';
    try {
      ws.send({
        action,
        community_id: communityId,
        community_member_id: memberId,
        chat_room_uuid: chatRoomUuid,
        parent_message_id: parentMessageId,
      });
    } catch (error) {
      console.warn(`Error sending ${notice} event`, error);
    }
  };

  const storedMessages = getStoredMessages(query.data);
  const sendings = usePendingMessages({ chatRoomUuid, parentMessageId });
  const stored = findStored(sendings, storedMessages);

  return {
    storedMessages,
    /** Counts messages of blocked members, which don't show. */
    newestId: storedMessages.at(-1)?.id,
    pendingMessages: sendings
      .filter((_sending, index) => !stored[index])
      .map(({ placeholder }) => placeholder),
    getRowKey: (message: ListedMessage) => getMessageKey(message, sendings, stored),
    typingParticipants: names,
    sendTypingEvent: () => sendTyping('typing'),
    sendStopTypingEvent: () => sendTyping('stop_typing'),
    fetchNextPageMessages: query.fetchNextPage,
    fetchPreviousPageMessages: query.fetchPreviousPage,
    hasNextPageMessages: query.hasNextPage,
    hasNextPageFailed: query.hasNextPageFailed,
    hasPreviousPageMessages: query.hasPreviousPage,
    hasPreviousPageFailed: query.hasPreviousPageFailed,
    isLoading: query.isLoading,
    /** The oldest message is loaded. False while nothing is. */
    isComplete: Boolean(query.data?.pages[0]?.records) && !query.hasNextPage,
    isRefetchingMessages: query.isRefetching,
    /** Loading failed and nothing is cached: the screen must not say that the room is empty. */
    hasFailed: hasNoAnswer(query),
    refetchMessages() {
      // The room's details may have failed together with its messages.
      void apiClient.invalidateQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
      void apiClient.invalidateQueries(lists);
    },
  };
}
