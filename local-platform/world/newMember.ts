/*
 * Builds the record of a new member from a person, files it in the community and enters its id in
 * the spaces that are not private. The default features are copied for each member, so changing
 * one member's switches leaves the shared defaults alone.
 */
import type { CommunityState, Member, Person, World } from './types';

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
  joinOpenSpaces(community, member);
  return member;
}

export function joinOpenSpaces(community: CommunityState, member: Member) {
  // The set holds member ids, not user ids; joining again changes nothing.
  for (const space of community.spaces) if (!space.is_private) space.memberIds.add(member.id);
}
