import type { LiveMessage } from '@/api/live/frames';
import type { ChatRoom, ChatRoomMessage, ChatRoomParticipant } from '@/data/chat/records';

/**
 * What the platform reports. Which fields come depends on the event; a field that is there has its
 * type, so a handler only asks whether it is there.
 */
export type SocketEvent = {
  event: string;
  /** Of a deleted message. */
  id?: number;
  /** A new message. An agent's chat sends another record here: fetch its messages instead. */
  json_message?: ChatRoomMessage;
  /** Of a deleted reply. */
  parent_message?: ChatRoomMessage;
  chat_room?: ChatRoom;
  chat_room_id?: number;
  pinned_at?: string;
  /** Who types or has stopped. */
  chat_room_participant_name?: string;
  /** Whose thread they write in; null in the room itself. */
  parent_message_id?: number | null;
};

export const readSocketEvent = (message: LiveMessage): SocketEvent => ({
  event: message.event,
  id: number(message.id),
  json_message: readMessage(message.json_message),
  parent_message: readMessage(message.parent_message),
  chat_room: readRoom(message.chat_room),
  chat_room_id: number(message.chat_room_id),
  pinned_at: text(message.pinned_at),
  chat_room_participant_name: text(message.chat_room_participant_name),
  parent_message_id: message.parent_message_id === null ? null : number(message.parent_message_id),
});

const NOBODY: ChatRoomParticipant = {
  id: 0,
  community_member_id: 0,
  user_public_uid: '',
  name: '',
};

/** Screens draw the message as it comes, until the next answer replaces it: nothing may be missing. */
function readMessage(value: unknown): ChatRoomMessage | undefined {
  if (!isRecord(value) || !number(value.id)) return undefined;
  const created_at = text(value.created_at) ?? text(value.sent_at) ?? new Date().toISOString();
  return {
    ...(value as ChatRoomMessage),
    chat_room_uuid: text(value.chat_room_uuid) ?? '',
    parent_message_id: number(value.parent_message_id) ?? null,
    sender: isRecord(value.sender) ? (value.sender as ChatRoomParticipant) : NOBODY,
    reactions: list(value.reactions),
    replies_count: number(value.replies_count) ?? 0,
    created_at,
    sent_at: text(value.sent_at) ?? created_at,
  };
}

function readRoom(value: unknown): ChatRoom | undefined {
  if (!isRecord(value) || !number(value.id) || !text(value.uuid)) return undefined;
  return {
    ...(value as ChatRoom),
    other_participants_preview: list(value.other_participants_preview),
    last_message: readMessage(value.last_message),
    unread_messages_count: number(value.unread_messages_count) ?? 0,
  };
}

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
const number = (value: unknown) => (typeof value === 'number' ? value : undefined);
const list = <T>(value: unknown): T[] => (Array.isArray(value) ? value : []);
