/*
 * Takes people into communities and spaces and out again. Two records have to agree: the member
 * ids of a space and the participants of its chat rooms, which is why both change together in
 * joining and leaving. Joining a community leads on to its open spaces and from there to their
 * rooms. Deleting undoes this for all spaces and then blanks the member, whose row stays for the
 * sake of what they wrote.
 */
import type {
  CommunityState,
  Member,
  ParticipantRow,
  Person,
  RoomRow,
  SpaceRow,
  World,
} from './types';

/**
 * Starting values that newMember copies, so a change for one member does not reach the others.
 */
export const memberFeatures: Member['features'] = {
  chat_reactions_enabled: true,
  voice_messages_enabled: true,
  tiptap_webview_editor_enabled: false,
  display_member_directory: true,
  display_home_page: true,
  messaging_enabled: true,
  group_messaging_enabled: true,
  can_create_live_streams: false,
};

/** Takes a person into a community and into all its open spaces. */
export function newMember(world: World, community: CommunityState, person: Person): Member {
  const member: Member = {
    id: world.nextId(),
    userId: person.id,
    name: person.name,
    email: person.email,
    publicUid: person.publicUid,
    avatar: null,
    headline: '',
    bio: '',
    location: '',
    joinedAt: new Date().toISOString(),
    state: 'active',
    roles: { admin: false, moderator: false },
    features: { ...memberFeatures },
    tagIds: [],
    points: 0,
    acceptsMessages: true,
    online: true,
  };
  community.members.set(member.id, member);
  joinOpenSpaces(world, community, member);
  return member;
}

export function joinOpenSpaces(world: World, community: CommunityState, member: Member) {
  for (const space of community.spaces) {
    if (!space.is_private) joinSpace(world, community, space, member);
  }
}

/** Whoever is in a space takes part in its chat, or in those below its lessons. */
export function joinSpace(
  world: World,
  community: CommunityState,
  space: SpaceRow,
  member: Member,
) {
  space.memberIds.add(member.id);
  for (const { participants, messages } of roomsOfSpace(community, space)) {
    // Whoever is there already keeps their row, with its read mark and pin, so joining twice does
    // no harm.
    if (participants.has(member.id)) continue;
    // What was said before needs no catching up.
    const lastReadId = messages.at(-1)?.id;
    // In an empty room lastReadId is undefined, and the default of 0 takes its place.
    participants.set(member.id, newParticipant(world, member, { lastReadId }));
  }
}

export function leaveSpace(community: CommunityState, space: SpaceRow, member: Member) {
  space.memberIds.delete(member.id);
  for (const { participants } of roomsOfSpace(community, space)) participants.delete(member.id);
}

/**
 * Collects the uuid of the space's own room and those of its lessons; a uuid without a room simply
 * adds nothing.
 */
function roomsOfSpace(community: CommunityState, { id, roomUuid }: SpaceRow): RoomRow[] {
  const lessons = community.lessons.filter(({ spaceId }) => spaceId === id);
  const uuids = [roomUuid, ...lessons.map((lesson) => lesson.roomUuid)];
  return community.rooms.filter(({ uuid }) => uuids.includes(uuid));
}

export const newParticipant = (
  world: World,
  member: Member,
  { isAdmin = false, lastReadId = 0 } = {},
): ParticipantRow => ({
  id: world.nextId(),
  memberId: member.id,
  isAdmin,
  isModerator: member.roles.moderator,
  isMuted: false,
  pinnedAt: null,
  lastReadId,
});

/** What the member wrote stays for the others, without saying who it was. */
export function deleteMember(community: CommunityState, member: Member) {
  for (const space of community.spaces) leaveSpace(community, space, member);
  // Makes a new list: without member 7, [3, 7, 9] becomes [3, 9].
  const others = (ids: number[]) => ids.filter((id) => id !== member.id);
  for (const row of [...community.posts, ...community.comments])
    row.likerIds = others(row.likerIds);
  for (const { event } of community.posts) {
    if (event) event.attendeeIds = others(event.attendeeIds);
  }
  const nobody: Partial<Member> = {
    state: 'deleted',
    name: 'Deleted member',
    email: '',
    avatar: null,
    headline: '',
    bio: '',
    location: '',
    roles: { admin: false, moderator: false },
    tagIds: [],
    acceptsMessages: false,
    online: false,
  };
  // Changes the row in place, so whatever refers to it shows the new name. The id stays, and the
  // state "deleted" hides the row from memberOf and memberById.
  Object.assign(member, nobody);
}
