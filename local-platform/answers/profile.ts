/*
 * Puts together the public profile of a member, depending on who looks at it. The lists of posts,
 * comments and joined spaces are functions of their own, and the profile takes its counts from
 * their lengths, so a count agrees with its list. Private details go to admins and to the member
 * concerned.
 */
import type { MemberProfileField, MemberPublicProfile } from '../../src/data/members/records';
import type { Member } from '../world/types';
import { levelOf, memberSummary } from './members';
import { canView } from './spaces';
import type { Viewer } from './viewer';

/**
 * Leaves out posts in spaces closed to the viewer, so two viewers may get different counts for the
 * same author.
 */
export const visiblePosts = ({ community, member }: Viewer, authorId: number) =>
  community.posts.filter(
    (post) =>
      post.memberId === authorId &&
      canView(
        community.spaces.find(({ id }) => id === post.spaceId)!,
        member,
      ),
  );

/**
 * The comments last in the community's list come first. The filter has already made a new array,
 * and the community's own order stays as it is.
 */
export const ownComments = ({ community }: Viewer, authorId: number) =>
  community.comments.filter(({ memberId }) => memberId === authorId).toReversed();

/**
 * A private space that the viewer can't see is not revealed by somebody else's membership.
 */
export const joinedSpaces = ({ community, member }: Viewer, memberId: number) =>
  community.spaces.filter((space) => space.memberIds.has(memberId) && canView(space, member));

/** Everybody who has a face has filled in everything, the others nothing. */
export function publicProfile(viewer: Viewer, shown: Member): MemberPublicProfile {
  const { community, member } = viewer;
  const isOwn = member.id === shown.id;
  // The part before the @ serves as the name in the sample links: "ana@host" gives "ana".
  const key = shown.email.split('@')[0]!;
  const isFilledIn = shown.avatar !== null;
  // The summary is spread first, so that the stricter `can_receive_dm_from_current_member` below
  // replaces its value: nobody can write to themselves.
  return {
    ...memberSummary(viewer, shown.id),
    bio: shown.bio,
    email: member.roles.admin || isOwn ? shown.email : '',
    large_avatar_url: shown.avatar,
    roles: shown.roles,
    posts_count: visiblePosts(viewer, shown.id).length,
    comments_count: ownComments(viewer, shown.id).length,
    spaces_count: joinedSpaces(viewer, shown.id).length,
    bookmarks_count: community.bookmarks.filter(({ memberId }) => memberId === shown.id).length,
    can_receive_dm_from_current_member: shown.acceptsMessages && !isOwn,
    profile_info: isFilledIn
      ? { website: `https://${key}.example`, instagram_url: `https://pictures.example/${key}` }
      : {},
    gamification_stats: levelOf(shown.points),
    member_tags: community.tags.filter(({ id }) => shown.tagIds.includes(id)),
    profile_fields: getFields(shown, isFilledIn, member.roles.admin || isOwn),
  };
}

/**
 * Lists the fields in a fixed order. A field without a value is still listed, with null in place
 * of the value.
 */
function getFields({ location, headline }: Member, isFilledIn: boolean, seesAll: boolean) {
  // Only the location is passed a text below. The other built-in fields stay null here, while the
  // profile itself carries the bio and the links.
  const builtIn = (id: number, key: string, label: string, text?: string): MemberProfileField => ({
    id,
    key,
    label,
    field_type: 'text',
    platform_field: true,
    community_member_profile_field: text ? { text } : null,
  });
  // The key follows from the label: "What you make" becomes "what_you_make". Renaming a label
  // therefore changes its key.
  const own = (
    id: number,
    label: string,
    field_type: MemberProfileField['field_type'],
    value: MemberProfileField['community_member_profile_field'],
  ): MemberProfileField => ({
    id,
    key: label.toLowerCase().replaceAll(/\W+/g, '_'),
    label,
    field_type,
    platform_field: false,
    community_member_profile_field: isFilledIn ? value : null,
  });
  const choices = ['Teaching', 'Learning'].map((value) => ({ profile_field_choice: { value } }));
  // The hidden field is left out of the answer entirely for viewers who are neither admin nor the
  // member shown.
  return {
    visible: [
      builtIn(1, 'bio', 'Bio'),
      builtIn(2, 'location', 'Location', location),
      builtIn(3, 'website', 'Website'),
      builtIn(4, 'instagram_url', 'Instagram'),
      own(10, 'What you make', 'textarea', { textarea: headline }),
      own(11, 'Here for', 'checkbox', { community_member_choices: choices }),
      own(12, 'Portfolio', 'link', { text: 'https://portfolio.example' }),
    ],
    not_visible: seesAll ? [own(20, 'Phone', 'text', { text: '+351 555 010 203' })] : [],
  };
}
