import { NEW_NOTIFICATIONS_KEY } from '@/data/notifications/keys';

import { ROOM_KEY, MESSAGES_KEY, MESSAGE_KEY, THREADS_KEY, UNREAD_THREADS_KEY } from './keys';

type Id = number | string | null | undefined;

export type MessageListId = {
  communityId: number;
  chatRoomUuid: string;
  /** The message whose thread it is. */
  parentMessageId?: Id;
  /** The message at which the list was opened; without one it began at the newest. */
  messageId?: Id;
};

/** Links and notifications bring ids as text, and an absent one as 0 or "". */
export const toMessageId = (id: Id) => Number(id) || undefined;

/** The key of a room's or thread's message list. */
export const getChatRoomMessagesKey = ({
  communityId,
  chatRoomUuid,
  parentMessageId,
  messageId,
}: MessageListId) => [
  MESSAGES_KEY,
  communityId,
  chatRoomUuid,
  toMessageId(parentMessageId),
  toMessageId(messageId),
];

/** Matches all message lists of a room: its own, its threads', and those opened at a message. */
export const getAllMessagesKey = (communityId: number, chatRoomUuid: string) => [
  MESSAGES_KEY,
  communityId,
  chatRoomUuid,
];

/** Everything that may show a message of the room: its lists, and the one above a thread. */
export const getMessagePlaces = (communityId: number, chatRoomUuid: string) => [
  getAllMessagesKey(communityId, chatRoomUuid),
  [MESSAGE_KEY, communityId, chatRoomUuid],
];

export const getChatRoomDetailsKey = (communityId: number, chatRoomUuid: string) => [
  ROOM_KEY,
  communityId,
  chatRoomUuid,
];

/** The threads that concern the member, and the counts of the new ones. */
export const getThreadFeeds = (communityId: number) => [
  [THREADS_KEY, communityId],
  [UNREAD_THREADS_KEY, communityId],
  [NEW_NOTIFICATIONS_KEY, communityId],
];
