import type { ChatRoom, ChatRoomMessage } from './records';

export type RoomListEvent =
  | { event: 'chatRoomPinned'; chat_room_id: number; pinned_at: string }
  | { event: 'chatRoomUnPinned'; chat_room_id: number }
  | { event: 'chatRoomCreated'; chat_room: ChatRoom }
  | { event: 'newMessage'; json_message?: ChatRoomMessage };

/** The room list after a live event. */
export function applyRoomListEvent(rooms: ChatRoom[], event: RoomListEvent): ChatRoom[] {
  switch (event.event) {
    case 'chatRoomPinned': {
      const room = rooms.find(({ id }) => id === event.chat_room_id);
      return room ? moveToFront(rooms, { ...room, pinned_at: event.pinned_at }) : rooms;
    }
    case 'chatRoomUnPinned':
      return sortChatRooms(
        rooms.map((room) => (room.id === event.chat_room_id ? { ...room, pinned_at: null } : room)),
      );
    case 'chatRoomCreated':
      return moveToFront(rooms, event.chat_room);
    case 'newMessage': {
      const message = event.json_message;
      const room = message && rooms.find(({ uuid }) => uuid === message.chat_room_uuid);
      if (!room) return rooms;
      const unread_messages_count = room.unread_messages_count + 1;
      return sortChatRooms(
        moveToFront(rooms, { ...room, last_message: message, unread_messages_count }),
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
