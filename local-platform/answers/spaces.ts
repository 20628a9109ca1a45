/*
 * Decides what a member may see and do in a space, and describes the space accordingly.
 */
import type { Space } from '../../src/data/spaces/records';
import type { CommunityState, Member, SpaceRow } from '../world/types';

export const isStaff = ({ roles }: Member) => roles.admin || roles.moderator;

/**
 * Moderators are staff, but unlike admins they see a private space only after joining it.
 */
export const canView = (space: SpaceRow, member: Member) =>
  !space.is_private || space.memberIds.has(member.id) || member.roles.admin;

/** Names one member's place in one space. */
export const spaceMemberId = (space: SpaceRow, member: Member) =>
  space.id * 10_000 + (member.id % 10_000);

export function spaceAnswer(community: CommunityState, space: SpaceRow, member: Member): Space {
  // Takes the world's own bookkeeping out of the row, so that the sets of ids don't end up in the
  // answer.
  const { memberIds, roomUuid, readAt: _, greetedIds, ...record } = space;
  const isMember = memberIds.has(member.id);
  // Membership numbers combine both ids: member 12 in space 3 gets 30012. The welcome banner
  // disappears once the member has been greeted.
  return {
    ...record,
    post_type: ['basic', 'image'].includes(space.space_type) ? space.space_type : null,
    community_id: community.id,
    is_member: isMember,
    policies: {
      can_view_space: canView(space, member),
      can_manage_space: isStaff(member),
      can_create_post: isMember || isStaff(member),
    },
    space_member_id: isMember ? spaceMemberId(space, member) : null,
    chat_room_uuid: roomUuid ?? null,
    logged_in_space_welcome_banner: greetedIds.has(member.id)
      ? null
      : record.logged_in_space_welcome_banner,
  };
}
