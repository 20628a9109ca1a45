/*
 * Lists, searches and ranks the members of a community, shows their profiles and activity, and
 * lets a member manage their own account. Lists start from activeMembers, so other states don't
 * appear there, while the profile routes look a member up by id through findMember. The account
 * routes act on the calling member, and mails and support tickets go into the world's mailbox
 * instead of being sent.
 */
import { LEVELS, memberSummary, ownMemberAnswer } from '../answers/members';
import { commentAnswer, postAnswer } from '../answers/posts';
import { joinedSpaces, ownComments, publicProfile, visiblePosts } from '../answers/profile';
import { spaceAnswer } from '../answers/spaces';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { forbidden, found } from '../server/refusal';
import { memberById } from '../world/lookup';
import { deleteMember } from '../world/membership';
import type { CommunityState, Member } from '../world/types';

/**
 * Upper and lower case don't matter. An empty part is contained in every text, so a search without
 * words keeps everyone.
 */
const includes = (text: string, part: string) => text.toLowerCase().includes(part.toLowerCase());

const activeMembers = ({ members }: CommunityState) =>
  [...members.values()].filter(({ state }) => state === 'active');

type Filter = { key: string; value: string | number };

export function memberRoutes({ member: routes }: Api) {
  routes.get('/v3/communities/:communityId/community_members', (call) => {
    const { community, query } = call;
    // Without a space_id, or with an unknown one, no space is found and the list is not narrowed.
    const space = community.spaces.find(({ id }) => String(id) === query.space_id);
    const members = activeMembers(community).filter(
      ({ id, name }) =>
        includes(name, query.search_text ?? '') && (!space || space.memberIds.has(id)),
    );
    // The default stands before the spread, so a per_page in the query replaces it.
    return page(members, { per_page: '20', ...query }, ({ id }) => memberSummary(call, id));
  });

  routes.post('/v3/communities/:communityId/search/community_members', (call) => {
    const filters = (call.body.filters ?? []) as Filter[];
    // A member must pass every filter. With an empty list of filters everyone passes.
    const members = activeMembers(call.community).filter((member) =>
      filters.every((filter) => matches(call, member, filter)),
    );
    const answer = page(members, call.query, ({ id }) => memberSummary(call, id));
    // The total counts all matches, not just those on the returned page.
    return { ...answer, total: members.length };
  });

  routes.get('/v3/communities/:communityId/member_tags', ({ community, query }) =>
    page(community.tags, query, (tag) => tag),
  );

  routes.get('/v3/communities/:communityId/community_members/:memberId/public_profile', (call) =>
    publicProfile(call, findMember(call)),
  );

  const activity = '/v1/community/:communityId/community_members/:memberId';
  routes.get(`${activity}/posts`, (call) => {
    const { id } = findMember(call);
    return page(visiblePosts(call, id), call.query, (post) => postAnswer(call, post));
  });
  routes.get(`${activity}/comments`, (call) => {
    const { id } = findMember(call);
    return page(ownComments(call, id), call.query, (comment) => commentAnswer(call, comment));
  });
  routes.get(`${activity}/spaces`, (call) => {
    const { id } = findMember(call);
    return page(joinedSpaces(call, id), call.query, (space) =>
      spaceAnswer(call.community, space, call.member),
    );
  });

  // Levels are numbered by their position in LEVELS, starting at 1, so inserting one renumbers
  // those after it.
  routes.get('/v3/community/:communityId/gamification/settings', () => ({
    levels: LEVELS.map(([points, name], index) => ({
      id: index + 1,
      level: index + 1,
      name,
      points_required: points,
    })),
  }));
  routes.get('/v3/community/:communityId/gamification/leaderboard', (call) => {
    // Points carry no dates, so a period is imitated by a fixed share: 250 points show as 25 for
    // seven days, 75 for thirty and 250 for anything else. The ranking uses the full points and is
    // the same for each period.
    const share = { '7_days': 0.1, '30_days': 0.3 }[call.query.period ?? ''] ?? 1;
    return activeMembers(call.community)
      .toSorted((a, b) => b.points - a.points)
      .slice(0, 20)
      .map(({ id, points }) => ({
        ...memberSummary(call, id),
        total_points: Math.round(points * share),
      }));
  });

  accountRoutes(routes);
}

function accountRoutes(routes: Api['member']) {
  routes.put('/v3/communities/:communityId/community_member', ({ community, member, body }) => {
    // Only these three fields are taken from the body, so other fields of a member, such as roles
    // or points, can't be set here. A missing field keeps its value, while an empty text replaces
    // it.
    const { name, headline, bio } = body as Partial<Member>;
    Object.assign(member, { name: name ?? member.name, headline: headline ?? member.headline });
    member.bio = bio ?? member.bio;
    // Saving the profile also activates the member, who from then on appears in the lists built on
    // activeMembers.
    member.state = 'active';
    return ownMemberAnswer(community, member);
  });
  routes.delete(
    '/v3/communities/:communityId/community_member/deactivate',
    ({ community, member }) => {
      deleteMember(community, member);
      return { success: true };
    },
  );
  routes.post('/v3/community/:communityId/support_tickets', ({ world, member, body }) => {
    const sentAt = new Date().toISOString();
    const text = String(body.text ?? '');
    // The newest mail goes to the front, in the same mailbox that the invitations below use.
    world.mailbox.unshift({ to: 'support', subject: `Ticket of ${member.name}`, text, sentAt });
    return { success: true };
  });
  routes.post(
    '/v3/community/:communityId/community_member_bulk_invitations',
    ({ world, community, member, body }) => {
      // The role is checked before the loop, so a refused call leaves no mail behind.
      if (!member.roles.admin) throw forbidden();
      const subject = `${member.name} invites you to ${community.name}`;
      for (const { email } of body.community_members as { email: string }[]) {
        const text = `Join at http://${community.host}/join?invitation_token=just-the-community`;
        world.mailbox.unshift({ to: email, subject, text, sentAt: new Date().toISOString() });
      }
      return { success: true };
    },
  );
}

/**
 * The path holds text while members are looked up by number, hence the conversion.
 */
const findMember = ({ community, params }: MemberCall) =>
  found(memberById(community, Number(params.memberId)));

/**
 * Decides whether one filter lets a member through. Tags are compared by id and spaces by slug,
 * and a slug that no space has matches nobody.
 */
function matches({ community }: MemberCall, member: Member, { key, value }: Filter) {
  if (key === 'tags') return member.tagIds.includes(Number(value));
  if (key === 'spaces') {
    return Boolean(community.spaces.find(({ slug }) => slug === value)?.memberIds.has(member.id));
  }
  // The cast only satisfies the type checker, as key can be the name of any field. For the key
  // 'headline', the value 'design' keeps a member whose headline is 'Designer'. If the field is
  // missing or isn't text, the filter lets everyone pass.
  const text = { ...member, tags: '' }[key as 'name'];
  return typeof text !== 'string' || includes(text, String(value));
}
