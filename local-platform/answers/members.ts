/*
 * Describes a community and its members in the shapes that the app expects. The level of a member
 * is not stored: it is derived from the points whenever an answer needs it. Other answers, such as
 * the public profile, build on the summary and the level made here.
 */
import type { MemberSummary } from '../../src/data/members/records';
import type { Community, CommunityMember } from '../../src/data/session/records';
import type { CommunityState, Member, World } from '../world/types';
import type { Viewer } from './viewer';

export function communityAnswer(world: World, community: CommunityState): Community {
  const { id, slug, name, host, brandColor } = community;
  const picture = (file: string) => `${world.origin}/media/logos/${slug}-${file}.webp`;
  return {
    id,
    slug,
    name,
    root_url: host,
    host,
    logo_url: picture('logo'),
    dark_logo_url: picture('logo-dark'),
    icon_url: picture('icon'),
    dark_icon_url: picture('icon'),
    prefs: { brand_color: brandColor },
  };
}

/**
 * Points at which a level begins. The rows must ascend and start at 0, as levelOf takes the last
 * one that the points reach.
 */
export const LEVELS = [
  [0, 'Apprentice'],
  [50, 'Helper'],
  [120, 'Hand'],
  [250, 'Journeyer'],
  [450, 'Crafter'],
  [700, 'Artisan'],
  [1000, 'Master'],
  [1500, 'Grand master'],
  [2200, 'Legend'],
] as const;

/**
 * Expects zero points or more. With 180 points the row of 120 is the last one reached: level 3,
 * "Hand", 70 points short of 250, and 60 of 130 points make a progress of 46.
 */
export function levelOf(points: number) {
  const index = LEVELS.findLastIndex(([needed]) => points >= needed);
  const [start, name] = LEVELS[index]!;
  // The highest level has no next row. Its own start takes that place, which leaves 0 points to go
  // and a progress of 100.
  const next = LEVELS[index + 1]?.[0] ?? start;
  return {
    current_level: index + 1,
    current_level_name: name,
    points_to_next_level: Math.max(0, next - points),
    level_progress: next > start ? Math.round(((points - start) / (next - start)) * 100) : 100,
  };
}

/**
 * Both messaging flags follow the member's own setting here; publicProfile overrides the second
 * one for the viewer's own profile.
 */
export function memberSummary({ community }: Viewer, id: number): MemberSummary {
  const { name, avatar, headline, acceptsMessages } = community.members.get(id)!;
  return {
    id,
    community_member_id: id,
    name,
    avatar_url: avatar,
    headline,
    messaging_enabled: acceptsMessages,
    can_receive_dm_from_current_member: acceptsMessages,
  };
}

export const ownMemberAnswer = (community: CommunityState, member: Member): CommunityMember => ({
  id: member.id,
  user_id: member.userId,
  name: member.name,
  email: member.email,
  avatar_url: member.avatar,
  headline: member.headline,
  public_uid: member.publicUid,
  active: member.state === 'active',
  roles: member.roles,
  features: member.features,
  default_space_id: community.spaces.find((space) => space.space_type === 'basic')?.id ?? null,
  mobile_home_segments: ['feed', 'courses', 'events', 'members', 'leaderboard', 'spaces'],
  gamification_stats: levelOf(member.points),
});
