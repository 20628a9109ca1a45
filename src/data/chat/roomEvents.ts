import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import type { SocketEvent } from '@/data/session/socketEvents';

import { forgetMessage } from './forgetMessage';
import { getAllMessagesKey, getChatRoomDetailsKey, getMessagePlaces } from './messageKeys';
import { showNewMessage } from './newMessages';
import type { ChatRoomMessage, ChatRoomParticipant } from './records';

type Room = { communityId: number; chatRoomUuid: string };

/** Applies a live event to the cached messages of the room and its threads. */
export function handleRoomEvent({ communityId, chatRoomUuid }: Room, event: SocketEvent) {
  const lists = getAllMessagesKey(communityId, chatRoomUuid);
  const { id, json_message: message, parent_message: parent } = event;

  if (event.event === 'newMessage' && message?.chat_room_uuid === chatRoomUuid) {
    const { sender, chat_thread_replies_count: repliesCount } = message;
    showNewMessage(communityId, message);
    if (message.parent_message_id && repliesCount !== undefined) {
      patchRecord<ChatRoomMessage>([lists], message.parent_message_id, (record) => ({
        replies_count: repliesCount,
        thread_participants_preview: withParticipant(record.thread_participants_preview, sender),
      }));
    }
    // Refetched as well, because no event reports edits, reactions, or a room's new name, member or
    // pinned message.
    const places = getMessagePlaces(communityId, chatRoomUuid);
    const details = getChatRoomDetailsKey(communityId, chatRoomUuid);
    for (const key of [...places, details]) apiClient.followEvent(key);
  }

  if (event.event === 'deletedMessage' && id) {
    forgetMessage({ communityId, chatRoomUuid, messageId: id });
    if (parent) patchRecord<ChatRoomMessage>([lists], parent.id, () => parent);
  }
}

function withParticipant(shown: ChatRoomParticipant[] = [], sender: ChatRoomParticipant) {
  return shown.some(({ id }) => id === sender.id) ? shown : [...shown, sender];
}
