import type { TipTapDoc } from '@/utils/richText/records';

import { messageAnswer, participantAnswer, roomAnswer } from '../answers/chat';
import { memberSummary } from '../answers/members';
import { mentionedIds } from '../content/mentions';
import { attachmentsOf, richBody } from '../content/richBody';
import type { Api, MemberCall } from '../server/api';
import { broadcast } from '../server/cable';
import { page, pageAround } from '../server/paging';
import { forbidden, found, invalid } from '../server/refusal';
import { memberOf } from '../world/lookup';
import { notify } from '../world/notify';
import type { MessageRow, RoomRow } from '../world/types';

/** The member's direct and group rooms in the order of the inbox: pinned ones, then by time. */
export function roomsOf({ community, member }: MemberCall): RoomRow[] {
  const pinnedAt = (room: RoomRow) => room.participants.get(member.id)?.pinnedAt ?? '';
  const lastAt = (room: RoomRow) => room.messages.at(-1)?.sentAt ?? '';
  return community.rooms
    .filter(({ kind, participants }) => kind !== 'lesson' && participants.has(member.id))
    .sort((a, b) => pinnedAt(b).localeCompare(pinnedAt(a)) || lastAt(b).localeCompare(lastAt(a)));
}

/**
 * Message links never say which community they belong to, so a room answers under any of them,
 * to its own people.
 */
function roomCall(call: MemberCall): MemberCall & { room: RoomRow } {
  for (const community of call.world.communities) {
    const room = community.rooms.find(({ uuid }) => uuid === call.params.uuid);
    const member = room && memberOf(community, call.person.id);
    if (room && member) {
      if (!room.participants.has(member.id)) throw forbidden();
      return { ...call, community, member, room };
    }
  }
  throw found(null);
}

const BASE = '/v3/community/:communityId/messages';

export function chatRoutes({ member: routes }: Api) {
  routes.get(BASE, (call) => page(roomsOf(call), call.query, (room) => roomAnswer(call, room)));
  routes.get('/v3/communities/:communityId/search/chat_rooms', (call) => {
    const asked = (call.query.query ?? '').toLowerCase();
    const rooms = roomsOf(call).map((room) => roomAnswer(call, room));
    const matching = rooms.filter((room) => room.chat_room_name.toLowerCase().includes(asked));
    return page(matching, call.query, (room) => room);
  });

  routes.post(BASE, createRoom);
  routes.get(`${BASE}/:uuid`, (call) => {
    const inRoom = roomCall(call);
    return { chat_room: roomAnswer(inRoom, inRoom.room) };
  });
  routes.patch(`${BASE}/:uuid`, (call) => {
    const inRoom = roomCall(call);
    const { room, body } = inRoom;
    const { name, description } = body as { name?: string; description?: string };
    room.name = name ?? room.name;
    room.description = description ?? room.description;
    return { chat_room: roomAnswer(inRoom, room) };
  });
  routes.post('/v1/community/:communityId/messages/:uuid/mark_all_as_read', (call) => {
    const { room, member } = roomCall(call);
    room.participants.get(member.id)!.lastReadId = room.messages.at(-1)?.id ?? 0;
  });
  routes.put(`${BASE}/:uuid/mark_as_unread`, (call) => {
    const { room, member } = roomCall(call);
    room.participants.get(member.id)!.lastReadId = room.messages.at(-2)?.id ?? 0;
  });
  routes.put(`${BASE}/:uuid/pin_message`, (call) => {
    const { room, body } = roomCall(call);
    room.pinnedMessageId = body.pinned_message_id as number | null;
  });

  messageRoutes(routes);
  participantRoutes(routes);
  reactionRoutes(routes);
  threadRoutes(routes);
}

function createRoom(call: MemberCall) {
  const { world, community, member, body } = call;
  const asked = body.chat_room as { community_member_ids: number[] };
  const ids = asked.community_member_ids.filter((id) => id !== member.id);
  const people = [member.id, ...ids].map((id) => found(community.members.get(id)));
  if (people.length < 2) throw invalid('A chat needs somebody to talk to.');
  const existing =
    people.length === 2 &&
    community.rooms.find(
      ({ kind, participants }) =>
        kind === 'direct' && people.every(({ id }) => participants.has(id)),
    );
  if (existing) return { chat_room: roomAnswer(call, existing) };
  const room: RoomRow = {
    id: world.nextId(),
    uuid: crypto.randomUUID(),
    kind: people.length > 2 ? 'group' : 'direct',
    name: '',
    description: '',
    participants: new Map(
      people.map(({ id, roles }) => [
        id,
        {
          id: world.nextId(),
          memberId: id,
          isAdmin: id === member.id,
          isModerator: roles.moderator,
          isMuted: false,
          pinnedAt: null,
          lastReadId: 0,
        },
      ]),
    ),
    messages: [],
    pinnedMessageId: null,
  };
  community.rooms.push(room);
  broadcast(
    world,
    (to) => to.channel === 'ChatRoomChannel' && room.participants.has(to.member.id),
    (to) => ({ event: 'chatRoomCreated', chat_room: roomAnswer({ ...to, world }, room) }),
  );
  return { chat_room: roomAnswer(call, room) };
}

type Written = {
  parent_message_id?: number;
  rich_text_body?: { body?: TipTapDoc; attachments?: string[] };
};

function messageRoutes(routes: Api['member']) {
  const path = `${BASE}/:uuid/chat_room_messages`;
  const find = ({ community, params }: MemberCall) =>
    found(community.messages.get(Number(params.messageId)));
  const read = ({ world, community, body }: MemberCall) => {
    const { body: document, attachments } = (body as Written).rich_text_body ?? {};
    return richBody(
      world,
      community,
      document ?? { type: 'doc', content: [] },
      attachmentsOf(world, attachments ?? []),
    );
  };

  routes.get(path, (call) => {
    const inRoom = roomCall(call);
    const parent = inRoom.community.messages.get(Number(call.query.parent_message_id));
    return pageAround(parent?.replies ?? inRoom.room.messages, call.query, (row) =>
      messageAnswer(inRoom, inRoom.room, row),
    );
  });
  routes.get(`${path}/:messageId`, (call) => {
    const inRoom = roomCall(call);
    return messageAnswer(inRoom, inRoom.room, find(inRoom));
  });

  routes.post(path, (call) => {
    const inRoom = roomCall(call);
    const { world, community, member, room, body } = inRoom;
    const rich = read(inRoom);
    if (!rich.kovalo_ios_fallback_text && !rich.attachments?.length) {
      throw invalid('A message needs a text or a file.');
    }
    const parent = community.messages.get(Number((body as Written).parent_message_id));
    const row: MessageRow = {
      id: world.nextId(),
      creationUuid: crypto.randomUUID(),
      roomUuid: room.uuid,
      memberId: member.id,
      parentId: parent?.id ?? null,
      body: rich,
      plainText: rich.kovalo_ios_fallback_text ?? '',
      sentAt: new Date().toISOString(),
      editedAt: null,
      reactions: new Map(),
      replies: [],
      threadId: null,
      threadReadBy: new Map(),
    };
    community.messages.set(row.id, row);
    if (parent) {
      parent.replies.push(row);
      parent.threadId ??= world.nextId();
      parent.threadReadBy.set(member.id, row.id);
    } else {
      room.messages.push(row);
      room.participants.get(member.id)!.lastReadId = row.id;
    }
    announceMessage(inRoom, room, row, parent);
    return messageAnswer(inRoom, room, row);
  });

  routes.patch(`${path}/:messageId`, (call) => {
    const inRoom = roomCall(call);
    const row = find(inRoom);
    if (row.memberId !== inRoom.member.id) throw forbidden();
    const body = read(inRoom);
    Object.assign(row, {
      body,
      plainText: body.kovalo_ios_fallback_text,
      editedAt: new Date().toISOString(),
    });
    return messageAnswer(inRoom, inRoom.room, row);
  });

  routes.delete(`${path}/:messageId`, (call) => {
    const inRoom = roomCall(call);
    const { world, community, member, room } = inRoom;
    const row = find(inRoom);
    const own = room.participants.get(member.id)!;
    if (row.memberId !== member.id && !own.isAdmin && !own.isModerator) throw forbidden();
    community.messages.delete(row.id);
    const parent = row.parentId === null ? undefined : community.messages.get(row.parentId);
    const list = parent?.replies ?? room.messages;
    list.splice(list.indexOf(row), 1);
    if (room.pinnedMessageId === row.id) room.pinnedMessageId = null;
    broadcast(
      world,
      (to) => to.roomUuid === room.uuid,
      (to) => ({
        event: 'deletedMessage',
        id: row.id,
        parent_message: parent && messageAnswer({ ...to, world }, room, parent),
      }),
    );
    return { success: true };
  });
}

function announceMessage(call: MemberCall, room: RoomRow, row: MessageRow, parent?: MessageRow) {
  const { world, community, member } = call;
  broadcast(
    world,
    (to) =>
      to.roomUuid === room.uuid ||
      (to.channel === 'ChatRoomChannel' && room.participants.has(to.member.id)),
    (to) => ({
      event: 'newMessage',
      json_message: {
        ...messageAnswer({ ...to, world }, room, row),
        chat_thread_replies_count: parent?.replies.length,
      },
    }),
  );
  for (const memberId of mentionedIds(row.body.body ?? undefined)) {
    notify(world, community, {
      memberId,
      actorId: member.id,
      action: 'mention',
      displayAction: 'mentioned you in',
      notifiableType: 'ChatRoomMessage',
      notifiable: { id: row.id, parent_message_id: row.parentId },
      title: room.name || 'a message',
      spaceId: room.spaceId ?? null,
      url: `http://${community.host}/messages/${room.uuid}#message_${row.id}`,
    });
  }
}

function participantRoutes(routes: Api['member']) {
  const path = `${BASE}/:uuid/chat_room_participants`;
  const find = ({ room, params }: ReturnType<typeof roomCall>) =>
    found([...room.participants.values()].find(({ id }) => String(id) === params.participantId));
  routes.get(path, (call) => {
    const inRoom = roomCall(call);
    return page([...inRoom.room.participants.values()], call.query, (one) =>
      participantAnswer(inRoom, one),
    );
  });
  routes.patch(`${path}/:participantId`, (call) => {
    const inRoom = roomCall(call);
    const participant = find(inRoom);
    if (participant.memberId !== inRoom.member.id) throw forbidden();
    participant.isMuted = Boolean(call.body.muted);
    return participantAnswer(inRoom, participant);
  });
  routes.delete(
    '/v1/community/:communityId/messages/:uuid/chat_room_participants/:participantId',
    (call) => {
      const inRoom = roomCall(call);
      const participant = find(inRoom);
      const own = inRoom.room.participants.get(inRoom.member.id)!;
      if (participant !== own && !own.isAdmin) throw forbidden();
      inRoom.room.participants.delete(participant.memberId);
      return { success: true };
    },
  );
}

function reactionRoutes(routes: Api['member']) {
  const path = '/v3/community/:communityId/reactions';
  const find = ({ community, body }: MemberCall) =>
    found(community.messages.get(Number(body.chat_room_message)));
  routes.post(path, (call) => {
    const { reactions } = find(call);
    const emoji = String(call.body.emoji);
    const others = (reactions.get(emoji) ?? []).filter((id) => id !== call.member.id);
    reactions.set(emoji, [...others, call.member.id]);
    return { reaction: { emoji } };
  });
  routes.delete(path, (call) => {
    const { reactions } = find(call);
    const emoji = String(call.body.emoji);
    const others = (reactions.get(emoji) ?? []).filter((id) => id !== call.member.id);
    if (others.length) reactions.set(emoji, others);
    else reactions.delete(emoji);
  });
  routes.get(`${path}/community_members_by_reaction`, (call) => {
    const { community, query } = call;
    const message = found(community.messages.get(Number(query.chat_room_message)));
    const ids = message.reactions.get(query.emoji ?? '') ?? [];
    const answer = page(ids, query, (id) => memberSummary(call, id));
    return { ...answer, first_id: ids[0] ?? null, last_id: ids.at(-1) ?? null };
  });
}

/** Messages with replies that the member wrote or answered, the liveliest first. */
function threadsOf({ community, member }: MemberCall): MessageRow[] {
  return [...community.messages.values()]
    .filter(
      ({ replies, memberId }) =>
        replies.length > 0 &&
        (memberId === member.id || replies.some((reply) => reply.memberId === member.id)),
    )
    .sort((a, b) => b.replies.at(-1)!.sentAt.localeCompare(a.replies.at(-1)!.sentAt));
}

export const unreadThreadIds = (call: MemberCall) =>
  threadsOf(call)
    .filter(({ replies, threadReadBy }) => {
      const last = replies.at(-1)!;
      return last.memberId !== call.member.id && (threadReadBy.get(call.member.id) ?? 0) < last.id;
    })
    .map(({ threadId }) => threadId!);

function threadRoutes(routes: Api['member']) {
  const path = '/v3/community/:communityId/chat_threads';
  routes.get(path, (call) =>
    page(threadsOf(call), call.query, (parent) => {
      const { rooms, spaces, lessons } = call.community;
      const room = rooms.find(({ uuid }) => uuid === parent.roomUuid)!;
      return {
        id: parent.threadId,
        parent_message: messageAnswer(call, room, parent),
        chat_room: {
          name: room.name,
          embedded_space: spaces.find(({ id }) => id === room.spaceId) ?? null,
          lesson: lessons.find(({ id }) => id === room.lessonId) ?? null,
        },
        replies: parent.replies.slice(-2).map((reply) => messageAnswer(call, room, reply)),
      };
    }),
  );
  routes.get(`${path}/unread_chat_threads`, (call) => ({ chat_thread_ids: unreadThreadIds(call) }));
  routes.post(`${path}/:threadId/mark_as_read`, (call) => {
    const parent = threadsOf(call).find(
      ({ threadId }) => String(threadId) === call.params.threadId,
    );
    found(parent).threadReadBy.set(call.member.id, parent!.replies.at(-1)!.id);
  });
}
