/*
 * Turns chat rows of a community into the records that the app reads, as one viewer sees them. A
 * room's answer contains message answers for its pinned and its last message, and these in turn
 * contain participant answers for the sender and the writers of the thread. Names and faces are
 * looked up among the community's members at every call, and the rows are only read.
 */
import type { ChatRoom, ChatRoomMessage, ChatRoomParticipant } from '../../src/data/chat/records';
import type { MessageRow, ParticipantRow, RoomRow } from '../world/types';
import { bookmarkId } from './posts';
import type { Viewer } from './viewer';

/**
 * Limits the faces shown for a thread and for a room; the totals beside them still count
 * everybody.
 */
const PREVIEWED_PEOPLE = 4;

/**
 * Joins two rows: the place in the room gives the id, the roles and the muting, the member gives
 * the name and the face. The member must exist in the community, since the lookup has no fallback.
 */
export function participantAnswer({ community }: Viewer, row: ParticipantRow): ChatRoomParticipant {
  const member = community.members.get(row.memberId)!;
  return {
    id: row.id,
    community_member_id: member.id,
    user_public_uid: member.publicUid,
    name: member.name,
    avatar_url: member.avatar,
    headline: member.headline,
    status: member.online ? 'online' : 'offline',
    muted: row.isMuted,
    admin: row.isAdmin,
    moderator: row.isModerator,
    can_send_message_in_room: true,
  };
}

/** The sender's place in the room, also when they have left it. */
function senderAnswer(viewer: Viewer, room: RoomRow, memberId: number): ChatRoomParticipant {
  // Whoever has no place gets one with id 0 and no rights. The name and the avatar still appear,
  // because participantAnswer takes them from the member.
  const place = room.participants.get(memberId) ?? {
    id: 0,
    memberId,
    isAdmin: false,
    isModerator: false,
    isMuted: false,
    pinnedAt: null,
    lastReadId: 0,
  };
  return participantAnswer(viewer, place);
}

export function messageAnswer(viewer: Viewer, room: RoomRow, row: MessageRow): ChatRoomMessage {
  const sender = senderAnswer(viewer, room, row.memberId);
  // A set keeps the order of first appearance. Replies by members 7, 9 and 7 give the writers 7
  // and 9, so the answer tells three replies but two participants.
  const writers = [...new Set(row.replies.map(({ memberId }) => memberId))].map((id) =>
    senderAnswer(viewer, room, id),
  );
  return {
    id: row.id,
    creation_uuid: row.creationUuid,
    chat_room_id: room.id,
    chat_room_uuid: room.uuid,
    chat_room_participant_id: sender.id,
    parent_message_id: row.parentId,
    chat_thread_id: row.threadId,
    rich_text_body: row.body,
    body: row.plainText,
    plain_text_body: row.plainText,
    sender,
    reactions: [...row.reactions].map(([emoji, ids]) => ({
      emoji,
      count: ids.length,
      community_member_ids: ids,
    })),
    replies_count: row.replies.length,
    thread_participants_preview: writers.slice(0, PREVIEWED_PEOPLE),
    thread_participant_avatar_urls: writers.flatMap(({ avatar_url: url }) => url ?? []),
    total_thread_participants_count: writers.length,
    sent_at: row.sentAt,
    created_at: row.sentAt,
    updated_at: row.editedAt ?? row.sentAt,
    edited_at: row.editedAt,
    deleted_at: null,
    bookmark_id: bookmarkId(viewer, ['message'], row.id),
  };
}

/**
 * Counts backwards from the newest message and stops at the first one already read, so the
 * messages must stand in ascending order of id. With messages 5 to 8, the last read being 6 and 7
 * written by the member, the count is 1.
 */
export const unreadCount = (room: RoomRow, memberId: number) => {
  // For somebody outside the room every id is below Infinity, so nothing is unread.
  const read = room.participants.get(memberId)?.lastReadId ?? Infinity;
  let count = 0;
  for (let index = room.messages.length - 1; index >= 0; index--) {
    const message = room.messages[index]!;
    if (message.id <= read) break;
    if (message.memberId !== memberId) count += 1;
  }
  return count;
};

export function roomAnswer(viewer: Viewer, room: RoomRow): ChatRoom {
  const own = room.participants.get(viewer.member.id);
  // A viewer who is not in the room has no own place, and then nobody is filtered out.
  const others = [...room.participants.values()].filter((one) => one !== own);
  const preview = others.slice(0, PREVIEWED_PEOPLE).map((one) => participantAnswer(viewer, one));
  const pinned = viewer.community.messages.get(room.pinnedMessageId ?? 0);
  const last = room.messages.at(-1);
  // A room without a name is called after the people in its preview, four at most, such as "Ana,
  // Ben".
  return {
    id: room.id,
    uuid: room.uuid,
    chat_room_name: room.name || preview.map(({ name }) => name).join(', '),
    chat_room_description: room.description || null,
    chat_room_participants_count: room.participants.size,
    current_participant: own ? participantAnswer(viewer, own) : null,
    other_participants_preview: preview,
    pinned_message: pinned ? messageAnswer(viewer, room, pinned) : null,
    pinned_at: own?.pinnedAt ?? null,
    last_message: last ? messageAnswer(viewer, room, last) : null,
    unread_messages_count: unreadCount(room, viewer.member.id),
  };
}
