import { removeRecord } from '@/api/query/addAndRemoveRecord';
import apiClient from '@/api/query/apiClient';
import { endEditOf } from '@/data/writing/changes';
import { changeDrafts } from '@/data/writing/store';

import { MESSAGE_KEY } from './keys';
import { getAllMessagesKey, getChatRoomDetailsKey, getThreadFeeds } from './messageKeys';
import type { ChatRoomMessage } from './records';

type Message = { communityId: number; chatRoomUuid: string; messageId: number };

/** Takes a message that was deleted out of everything that shows it. */
export function forgetMessage({ communityId, chatRoomUuid, messageId }: Message) {
  const lists = getAllMessagesKey(communityId, chatRoomUuid);
  removeRecord<ChatRoomMessage>([lists], messageId);
  // The screen of the message's own thread learns that it is gone.
  apiClient.setQueriesData<ChatRoomMessage | null>(
    [MESSAGE_KEY, communityId, chatRoomUuid],
    (message) => (message?.id === messageId ? null : message),
  );
  changeDrafts(endEditOf(messageId));
  // A request that is still running may bring a stale answer with the message in it.
  void apiClient.invalidateQueries(lists);
  // The room's details name the pinned message, which this may have been.
  void apiClient.invalidateQueries(getChatRoomDetailsKey(communityId, chatRoomUuid));
  // It may have been a thread's first message, or its only new reply.
  for (const key of getThreadFeeds(communityId)) apiClient.followEvent(key);
}
