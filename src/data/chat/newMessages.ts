import { addRecord } from '@/api/query/addAndRemoveRecord';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { queryClient } from '@/api/query/queryClient';

import { getChatRoomMessagesKey, type MessageListId } from './messageKeys';
import type { CachedMessages } from './messagePaging';
import type { ChatRoomMessage } from './records';

/** The keys of a room's or thread's lists that reach its newest messages. */
function getNewestLists(list: Omit<MessageListId, 'messageId'>) {
  const key = getChatRoomMessagesKey(list);
  const readOn = queryClient
    .getQueriesData<CachedMessages>({ queryKey: key.slice(0, -1) })
    .filter(([, data]) => data?.pages[0]?.has_next_page === false)
    .map(([queryKey]) => queryKey);
  return [key, ...readOn];
}

/** Adds a stored message to the cached lists. No stale answer takes it out again. */
export function showNewMessage(communityId: number, message: ChatRoomMessage) {
  const { chat_room_uuid: chatRoomUuid, parent_message_id: parentMessageId } = message;
  const lists = getNewestLists({ communityId, chatRoomUuid, parentMessageId });
  keepThroughOlderAnswers([addRecord(lists, message)]);
}
