import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';

import { getAllMessagesKey, getChatRoomDetailsKey } from './messageKeys';
import type { ChatRoomMessage } from './records';

type Message = { communityId: number; chatRoomUuid: string; messageId: number };

/** Takes a message that was deleted out of everything that shows it. */
export function forgetMessage({ communityId, chatRoomUuid, messageId }: Message) {
  const lists = getAllMessagesKey(communityId, chatRoomUuid);
  removeRecord<ChatRoomMessage>([lists], messageId);
  // Its own thread is left.
  apiClient.setQueriesData<ChatRoomMessage | null>(
    ['get-chat-message', communityId, chatRoomUuid],
    (message) => (message?.id === messageId ? null : message),
  );
  // An answer on its way may still hold it.
  void apiClient.invalidateQueries(lists);
  // It may have been the pinned one.
  void apiClient.invalidateQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
}
