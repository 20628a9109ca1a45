/*
 * Serves chat rooms: the inbox and its search, creating and changing rooms, read marks, pinned
 * messages and participants. `roomsOf` collects the member's rooms for the lists, while routes
 * that name a room start at `roomCall`, which checks access. `roomCall` may settle on another
 * community than the path names, so handlers go on with the community and member it returns. Each
 * room's `participants` map is keyed by member id and holds what belongs to one person, such as
 * the read mark and muting.
 */
import { participantAnswer, roomAnswer } from '../answers/chat';
import { offeredCommunities, type Api, type MemberCall } from '../server/api';
import { broadcast } from '../server/cable';
import { nameRoom } from '../server/looseAnswers';
import { page } from '../server/paging';
import { forbidden, found, invalid } from '../server/refusal';
import { memberById, memberOf } from '../world/lookup';
import { newParticipant } from '../world/membership';
import type { RoomRow } from '../world/types';

/** The member's direct and group rooms in the order of the inbox: pinned ones, then by time. */
export function roomsOf({ community, member }: MemberCall): RoomRow[] {
  const pinnedAt = (room: RoomRow) => room.participants.get(member.id)?.pinnedAt ?? '';
  const lastAt = (room: RoomRow) => room.messages.at(-1)?.sentAt ?? '';
  // `filter` makes a new array, so sorting leaves `community.rooms` alone. Rooms pinned last come
  // first; an unpinned room has '' here and falls behind all pinned ones. Two unpinned rooms tie,
  // so the time of the last message decides: 12:00 goes before 10:00, and a room without messages
  // comes last.
  return community.rooms
    .filter(({ kind, participants }) => kind !== 'lesson' && participants.has(member.id))
    .sort((a, b) => pinnedAt(b).localeCompare(pinnedAt(a)) || lastAt(b).localeCompare(lastAt(a)));
}

/**
 * Message links never say which community they belong to, so a room answers under any of them,
 * to its own people. The room of a public space can be read by everybody.
 */
export function roomCall(call: MemberCall, isReading = false): MemberCall & { room: RoomRow } {
  // A person has a separate member record in each community, so the member is looked up again
  // beside the room. The first community that has both settles the matter.
  for (const community of offeredCommunities(call)) {
    const room = community.rooms.find(({ uuid }) => uuid === call.params.uuid);
    const member = room && memberOf(community, call.person.id);
    if (room && member) {
      // Applies to reading only, and to rooms tied to a space that isn't private. Rooms made by
      // `createRoom` have no `spaceId`, so they stay limited to their participants.
      const isOpen =
        isReading &&
        community.spaces.some(({ id, is_private }) => id === room.spaceId && !is_private);
      if (!room.participants.has(member.id) && !isOpen) throw forbidden();
      return { ...call, community, member, room };
    }
  }
  throw found(null);
}

export const MESSAGES = '/v3/community/:communityId/messages';

export function roomRoutes({ member: routes }: Api) {
  routes.get(MESSAGES, (call) => page(roomsOf(call), call.query, (room) => roomAnswer(call, room)));
  routes.get('/v3/communities/:communityId/search/chat_rooms', (call) => {
    // The search compares the name in the finished answer, not `room.name`, which is empty for a
    // newly created room. That is why the answers are built before the filter. Without a search
    // text all rooms match.
    const asked = (call.query.query ?? '').toLowerCase();
    const rooms = roomsOf(call).map((room) => roomAnswer(call, room));
    const matching = rooms.filter((room) => room.chat_room_name.toLowerCase().includes(asked));
    return page(matching, call.query, (room) => room);
  });

  routes.post(MESSAGES, createRoom);
  routes.get(`${MESSAGES}/:uuid`, (call) => {
    const inRoom = roomCall(call, true);
    return { chat_room: roomAnswer(inRoom, inRoom.room) };
  });
  routes.patch(`${MESSAGES}/:uuid`, (call) => {
    const inRoom = roomCall(call);
    const { room, body } = inRoom;
    const { name, description } = body as { name?: string; description?: string };
    // Only a field that is missing or null keeps its old value; an empty string clears it.
    room.name = name ?? room.name;
    room.description = description ?? room.description;
    return { chat_room: roomAnswer(inRoom, room) };
  });
  routes.post('/v1/community/:communityId/messages/:uuid/mark_all_as_read', (call) => {
    const { room, member } = roomCall(call);
    // The participant surely exists: without `isReading`, `roomCall` lets only participants
    // through. A room without messages gets 0.
    room.participants.get(member.id)!.lastReadId = room.messages.at(-1)?.id ?? 0;
  });
  routes.put(`${MESSAGES}/:uuid/mark_as_unread`, (call) => {
    const { room, member } = roomCall(call);
    // Moves the mark back to the last message but one: with ids 5, 8 and 9 it becomes 8, so 9 is
    // unread again. With fewer than two messages it is 0.
    room.participants.get(member.id)!.lastReadId = room.messages.at(-2)?.id ?? 0;
  });
  routes.put(`${MESSAGES}/:uuid/pin_message`, (call) => {
    const { room, body } = roomCall(call);
    room.pinnedMessageId = body.pinned_message_id as number | null;
  });

  participantRoutes(routes);
}

function createRoom(call: MemberCall) {
  const { world, community, member, body } = call;
  const asked = body.chat_room as { community_member_ids: number[] };
  // The creator's own id is dropped from the request and put in front once, so asking for a chat
  // with only oneself leaves one person and is refused below.
  const ids = asked.community_member_ids.filter((id) => id !== member.id);
  const people = [member.id, ...ids].map((id) => found(memberById(community, id)));
  if (people.length < 2) throw invalid('A chat needs somebody to talk to.');
  // Two people share one direct room, so asking again returns the one they have. Groups are
  // created anew each time, even for the same people.
  const existing =
    people.length === 2 &&
    community.rooms.find(
      ({ kind, participants }) =>
        kind === 'direct' && people.every(({ id }) => participants.has(id)),
    );
  if (existing) return { chat_room: roomAnswer(call, existing) };
  // Two people make a direct room, more make a group. Only the creator becomes admin; the
  // comparison is by identity, so `memberById` has to return the same object as `call.member`.
  const room: RoomRow = {
    id: world.nextId(),
    uuid: nameRoom(world, crypto.randomUUID()),
    kind: people.length > 2 ? 'group' : 'direct',
    name: '',
    description: '',
    participants: new Map(
      people.map((one) => [one.id, newParticipant(world, one, { isAdmin: one === member })]),
    ),
    messages: [],
    pinnedMessageId: null,
  };
  community.rooms.push(room);
  // Sent once the room is stored. The first function picks the connections of the participants,
  // the second builds the answer for each receiver, since a room is described from the view of one
  // member.
  broadcast(
    world,
    (to) => to.channel === 'ChatRoomChannel' && room.participants.has(to.member.id),
    (to) => ({ event: 'chatRoomCreated', chat_room: roomAnswer({ ...to, world }, room) }),
  );
  return { chat_room: roomAnswer(call, room) };
}

function participantRoutes(routes: Api['member']) {
  const path = `${MESSAGES}/:uuid/chat_room_participants`;
  // The path holds the participant's own id, not the member id that is the key of the map, so the
  // values have to be searched.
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
      // Everyone may leave; removing somebody else takes an admin of this room.
      if (participant !== own && !own.isAdmin) throw forbidden();
      inRoom.room.participants.delete(participant.memberId);
      return { success: true };
    },
  );
}
