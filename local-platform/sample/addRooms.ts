/*
 * Creates sample chat rooms for spaces, lessons and private talks, and fills them with messages.
 * Each kind of room goes through room(), which registers it with the community, and each message
 * through say(), which files it under the room or its parent. Conversations are written from the
 * oldest message to the newest, because ids grow with each call and markRead uses them as the
 * measure of what was read. It therefore runs last.
 */
import { nameRoom } from '../server/looseAnswers';
import { newParticipant } from '../world/membership';
import type { CommunityState, Member, MessageRow, RoomRow, SpaceRow } from '../world/types';
import type { SampleRoom } from './makers/chats';
import type { Sampler } from './sampler';

export function createRoomWriter(sampler: Sampler, community: CommunityState) {
  const { random, world } = sampler;

  const room = (more: Pick<RoomRow, 'kind' | 'name'> & Partial<RoomRow>, people: Member[]) => {
    const row: RoomRow = {
      id: world.nextId(),
      uuid: nameRoom(world, random.uuid()),
      description: '',
      participants: new Map(
        people.map((one, index) => [one.id, newParticipant(world, one, { isAdmin: index === 0 })]),
      ),
      messages: [],
      pinnedMessageId: null,
      ...more,
    };
    community.rooms.push(row);
    return row;
  };

  const say = (
    to: RoomRow,
    author: Member,
    text: string,
    sentAt: number,
    parent?: MessageRow,
    files?: string[],
  ) => {
    const body = sampler.write(community, text, files);
    // What is written later counts as newer by its id.
    const id = world.nextId();
    const row: MessageRow = {
      id,
      creationUuid: `c-${id}`,
      roomUuid: to.uuid,
      memberId: author.id,
      parentId: parent?.id ?? null,
      body,
      plainText: body.kovalo_ios_fallback_text ?? '',
      sentAt: new Date(sentAt).toISOString(),
      editedAt: null,
      reactions: new Map(),
      replies: [],
      threadId: null,
      threadReadBy: new Map(),
    };
    if (parent) {
      parent.replies.push(row);
      // The first reply turns its parent into a thread; later ones keep the id. Replies are not
      // among the messages of the room, but the map of the community below holds both.
      parent.threadId ??= world.nextId();
    } else {
      to.messages.push(row);
    }
    community.messages.set(row.id, row);
    return row;
  };

  return {
    say,
    /** The room of a chat space, with a conversation that ends a moment ago. */
    spaceRoom(space: SpaceRow, people: Member[], lines: string[], count: number) {
      const members = [...space.memberIds].map((id) => community.members.get(id)!);
      const row = room(
        {
          kind: 'space',
          name: space.name,
          description: space.chat_room_description ?? '',
          spaceId: space.id,
        },
        members,
      );
      space.roomUuid = row.uuid;
      const minutes = Array.from({ length: count }, () => random.between(2, 55));
      // The start lies as far back as all pauses together. With pauses of 10 and 20 minutes it is
      // 30 minutes ago, and the millisecond taken off each pause puts the last message 2 ms before
      // now.
      let sentAt = world.now - minutes.reduce((sum, one) => sum + one, 0) * 60_000;
      for (const [index, pause] of minutes.entries()) {
        sentAt += pause * 60_000 - 1;
        // Lines are used again from the top when there are fewer of them than messages.
        const message = say(row, random.pick(people), lines[index % lines.length]!, sentAt);
        if (random.chance(0.15)) {
          const emoji = random.pick(['heart', 'thumbsup', 'joy', 'tada']);
          const fans = random.some(people, random.between(1, 5));
          message.reactions.set(
            emoji,
            fans.map(({ id }) => id),
          );
        }
      }
      markRead(row);
      return row;
    },
    /** Lines begin with the place of their writer among the people. */
    privateRoom(sample: SampleRoom, people: Member[]) {
      const { name = '', lines, files, reactions, pinnedLine } = sample;
      // Two people make a direct room, three or more a group.
      const row = room({ kind: people.length > 2 ? 'group' : 'direct', name }, people);
      const end = world.now - sample.hours * 3_600_000;
      for (const [index, line] of lines.entries()) {
        // Messages are four minutes apart and the last falls on the end: three lines with hours at
        // 1 were sent 68, 64 and 60 minutes ago.
        const sentAt = end - (lines.length - 1 - index) * 240_000;
        // "1 Hello" is "Hello" by the second of the people. One digit is read, so just the first
        // ten can write.
        const author = people[Number(line[0])]!;
        const message = say(row, author, line.slice(2), sentAt, undefined, files?.[index]);
        for (const [emoji, count] of Object.entries(reactions?.[index] ?? {})) {
          // The sample gives a count, and that many people from the front of the list react.
          const fans = people.slice(0, count);
          message.reactions.set(
            emoji,
            fans.map(({ id }) => id),
          );
        }
        if (index === pinnedLine) row.pinnedMessageId = message.id;
      }
      markRead(row);
      return row;
    },
    lessonRoom: (name: string, lessonId: number, people: Member[]) =>
      room({ kind: 'lesson', name, lessonId }, people),
  };
}

export type RoomWriter = ReturnType<typeof createRoomWriter>;

/** Everybody has read all but the last messages; their writers have read more. */
export function markRead(room: RoomRow, except = 0) {
  // With ids 11 to 14 and except at 1, everybody has read up to 13 and the writer of 14 up to 14.
  // An empty room gives 0.
  const last = room.messages.at(-1 - except)?.id ?? 0;
  for (const participant of room.participants.values()) participant.lastReadId = last;
  for (const { id, memberId } of room.messages.slice(room.messages.length - except)) {
    // The writers must be participants of the room. Going forward in time leaves a writer of
    // several messages with their latest id.
    room.participants.get(memberId)!.lastReadId = id;
  }
}
