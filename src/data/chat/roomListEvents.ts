import type { SocketEvent } from '@/data/session/socketEvents';

import type { ChatRoom } from './records';

/** The room list after a live event. */
export function applyRoomListEvent(rooms: ChatRoom[], event: SocketEvent): ChatRoom[] {
  const { chat_room_id, pinned_at, chat_room, json_message } = event;
  switch (event.event) {
    case 'chatRoomPinned': {
      const room = rooms.find(({ id }) => id === chat_room_id);
      return room && pinned_at ? moveToFront(rooms, { ...room, pinned_at }) : rooms;
    }
    case 'chatRoomUnPinned':
      return sortChatRooms(
        rooms.map((room) => (room.id === chat_room_id ? { ...room, pinned_at: null } : room)),
      );
    case 'chatRoomCreated':
      return chat_room ? moveToFront(rooms, chat_room) : rooms;
    case 'newMessage': {
      // A reply in a thread is no news of its room.
      if (json_message?.parent_message_id) return rooms;
      const room = json_message && rooms.find(({ uuid }) => uuid === json_message.chat_room_uuid);
      if (!room) return rooms;
      const unread_messages_count = room.unread_messages_count + 1;
      return sortChatRooms(
        moveToFront(rooms, { ...room, last_message: json_message, unread_messages_count }),
      );
    }
    default:
      return rooms;
  }
}

const moveToFront = (rooms: ChatRoom[], first: ChatRoom) => [
  first,
  ...rooms.filter(({ id }) => id !== first.id),
];

/** Pinned rooms first, the latest pin on top; then by the time of the last message. */
export const sortChatRooms = (rooms: ChatRoom[]): ChatRoom[] => [...rooms].sort(compareRooms);

function compareRooms(a: ChatRoom, b: ChatRoom): number {
  if (a.pinned_at || b.pinned_at) return timeOf(b.pinned_at) - timeOf(a.pinned_at);
  if (!a.last_message || !b.last_message) return 0;
  return timeOf(b.last_message.created_at) - timeOf(a.last_message.created_at);
}

const timeOf = (instant: string | null | undefined) => (instant ? Date.parse(instant) : 0);
