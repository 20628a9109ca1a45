/*
 * Builds the addresses of chat rooms, their messages, participants and reactions, and of chat
 * threads. Ids go into the path through `route`, while paging and filters follow through
 * `withQuery`. Rooms live under `messages/`, and a single message one level deeper under
 * `chat_room_messages/`, so a room's uuid and a message's id are not interchangeable. The API
 * version differs from route to route and belongs to the path.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

/**
 * Page size of the message list, the room search and the members behind a reaction. Participants
 * and threads write their own 20, so a change here doesn't reach them.
 */
export const PER_PAGE_MESSAGE = 20;

type InRoom = InCommunity & { chatRoomUuid: Id };
type OfMessage = InRoom & { messageId: Id };
type OfParticipant = InRoom & { chatParticipantId: Id };

export const getMessagesUrl = ({ communityId, pageParam }: Paged) =>
  withQuery(route`/v3/community/${communityId}/messages`, {
    page: pageParam,
    per_page: PER_PAGE_MESSAGE,
  });

/**
 * An empty `query` is left out, so the address then asks for the plain list:
 * `?page=1&per_page=20`.
 */
export const getChatRoomListUrl = ({ communityId, pageParam, query }: Paged & { query?: string }) =>
  withQuery(
    route`/v3/communities/${communityId}/search/chat_rooms`,
    { page: pageParam, per_page: PER_PAGE_MESSAGE },
    { query },
  );

/**
 * The path of `getMessagesUrl` without paging: a room is created where the list is read.
 */
export const createChatRoomUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/messages`;

export const getMessageDetailsUrl = ({ communityId, chatRoomUuid }: InRoom) =>
  route`/v3/community/${communityId}/messages/${chatRoomUuid}`;

/**
 * Editing a room uses the address that its details are read from, so a change to that route moves
 * both.
 */
export const getEditChatRoomDetailsUrl = getMessageDetailsUrl;

export const getUnreadChatRoomsUrl = ({ communityId }: InCommunity) =>
  route`/v1/community/${communityId}/messages/unread_chat_rooms`;

/**
 * The parameter is spelled `chatRoomUUID` here, unlike `chatRoomUuid` in `InRoom`, so an object
 * made for the other functions doesn't fit.
 */
export const getReadAllMessagesInChatRoomUrl = ({
  communityId,
  chatRoomUUID,
}: InCommunity & { chatRoomUUID: Id }) =>
  route`/v1/community/${communityId}/messages/${chatRoomUUID}/mark_all_as_read`;

/**
 * `uuid` fills the path segment that holds the room's uuid in the neighbouring routes.
 */
export const getMarkMessageAsUnread = ({ communityId, uuid }: InCommunity & { uuid: Id }) =>
  route`/v3/community/${communityId}/messages/${uuid}/mark_as_unread`;

export const getPinMessageUrl = ({ communityId, chatRoomUuid }: InRoom) =>
  route`/v3/community/${communityId}/messages/${chatRoomUuid}/pin_message`;

/** Messages on both sides of the anchor `id`; without one, the newest. */
export const getChatRoomMessages = ({
  communityId,
  chatRoomUuid,
  id = '',
  parentMessageId,
}: InRoom & { id?: Id; parentMessageId?: Id }) =>
  withQuery(
    route`/v3/community/${communityId}/messages/${chatRoomUuid}/chat_room_messages`,
    { previous_per_page: 30, next_per_page: 30, id },
    { parent_message_id: parentMessageId },
  );

/**
 * Without an `id` the path ends in `chat_room_messages/`. The default covers only undefined: null
 * would become the segment `null`.
 */
export const getChatRoomMessage = ({ communityId, chatRoomUuid, id = '' }: InRoom & { id?: Id }) =>
  route`/v3/community/${communityId}/messages/${chatRoomUuid}/chat_room_messages/${id}`;

/**
 * The collection that `getChatRoomMessages` reads, without its anchor and page sizes.
 */
export const getSendMessageWithRichTextUrl = ({ communityId, chatRoomUuid }: InRoom) =>
  route`/v3/community/${communityId}/messages/${chatRoomUuid}/chat_room_messages`;

export const getEditChatRoomMessageUrl = ({ communityId, chatRoomUuid, messageId }: OfMessage) =>
  route`/v3/community/${communityId}/messages/${chatRoomUuid}/chat_room_messages/${messageId}`;

export const getDeleteChatRoomMessageUrl = getEditChatRoomMessageUrl;

export const getRoomParticipantsUrl = ({ communityId, chatRoomUuid, pageParam }: Paged & InRoom) =>
  withQuery(route`/v3/community/${communityId}/messages/${chatRoomUuid}/chat_room_participants`, {
    page: pageParam,
    per_page: 20,
  });

export const getRoomParticipantUrl = ({
  communityId,
  chatRoomUuid,
  chatParticipantId,
}: OfParticipant) =>
  route`/v3/community/${communityId}/messages/${chatRoomUuid}/chat_room_participants/${chatParticipantId}`;

/**
 * Differs from `getRoomParticipantUrl` only in the API version, so callers choose the version by
 * the function.
 */
export const getRoomParticipantUrlV1 = ({
  communityId,
  chatRoomUuid,
  chatParticipantId,
}: OfParticipant) =>
  route`/v1/community/${communityId}/messages/${chatRoomUuid}/chat_room_participants/${chatParticipantId}`;

export const getMessageReactionCreationUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/reactions`;

/**
 * Here the message is a query value, not a path segment. The emoji is percent-encoded as UTF-8, so
 * 👍 is sent as `emoji=%F0%9F%91%8D`.
 */
export const getMessageReactionsUrl = ({
  communityId,
  messageId,
  emoji,
  pageParam,
}: InCommunity & { messageId: Id; emoji: string; pageParam: Id }) =>
  withQuery(route`/v3/community/${communityId}/reactions/community_members_by_reaction`, {
    chat_room_message: messageId,
    emoji,
    page: pageParam,
    per_page: PER_PAGE_MESSAGE,
  });

export const getChatThreadsUrl = ({ communityId, pageParam }: Paged) =>
  withQuery(route`/v3/community/${communityId}/chat_threads`, { per_page: 20, page: pageParam });

export const getUnreadChatThreadsUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/chat_threads/unread_chat_threads`;

export const getMarkChatThreadAsReadUrl = ({
  communityId,
  chatThreadId,
}: InCommunity & { chatThreadId: Id }) =>
  route`/v3/community/${communityId}/chat_threads/${chatThreadId}/mark_as_read`;
