/*
 * Serves the spaces of a community: lists, search, joining and leaving, links, topics and unread
 * counts. Two tests decide what a member gets: isListed lets a space appear in lists, while
 * visibleSpace demands the right to see its content. Handlers that change something write to the
 * sets and maps of the space row first and build the answer afterwards, so the answer shows the
 * new state. Unread counts rest on the readAt times that mark_as_read stores.
 */
import type { SpaceLinkData, SpaceNotificationDetail } from '../../src/data/spaces/records';
import { canView, spaceAnswer, spaceMemberId } from '../answers/spaces';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { forbidden, found } from '../server/refusal';
import { joinSpace, leaveSpace } from '../world/membership';
import { announceNotifications } from '../world/notify';
import type { CommunityState, SpaceRow } from '../world/types';

/** Under /v1/ a space is named by its id or its slug. */
export const findSpace = (community: CommunityState, idOrSlug: string | undefined) =>
  found(community.spaces.find(({ id, slug }) => String(id) === idOrSlug || slug === idOrSlug));

/** The space that the path names, if the member may see its content. */
export function visibleSpace({ community, member, params }: MemberCall): SpaceRow {
  const space = findSpace(community, params.spaceId);
  if (!canView(space, member)) throw forbidden();
  return space;
}

export function spaceRoutes({ member: routes }: Api) {
  const answer = (call: MemberCall, space: SpaceRow) =>
    spaceAnswer(call.community, space, call.member);
  // A locked space with lock screen blocks is listed although its content stays closed. Such a
  // space passes here but is forbidden in visibleSpace.
  const isListed = ({ member }: MemberCall, space: SpaceRow) =>
    canView(space, member) || Boolean(space.lock_screen_blocks);

  routes.get('/v3/community/:communityId/spaces', (call) =>
    call.community.spaces.filter((one) => isListed(call, one)).map((one) => answer(call, one)),
  );

  routes.get('/v1/community/:communityId/spaces/home', (call) => ({
    ...answer(call, call.community.spaces[0]!),
    slug: 'home',
    name: 'Home',
  }));

  routes.get('/v1/community/:communityId/spaces/:spaceId', (call) => {
    const space = findSpace(call.community, call.params.spaceId);
    // A space that is not listed is handed on as null, so it ends like one that does not exist,
    // not as forbidden.
    return answer(call, found(isListed(call, space) ? space : null));
  });

  routes.get('/v3/communities/:communityId/search/spaces', (call) => {
    const { community, query, member } = call;
    // A topic id that matches nothing leaves this undefined, and the last condition of the filter
    // then drops every space. Without a topics parameter the condition is skipped.
    const topic = community.topics.find(({ id }) => String(id) === query.topics);
    const spaces = community.spaces.filter(
      (space) =>
        isListed(call, space) &&
        (!query.space_type || space.space_type === query.space_type) &&
        (query.only_joined !== 'true' || space.memberIds.has(member.id)) &&
        (!query.topics || topic?.spaceIds.includes(space.id)),
    );
    return page(spaces, query, (space) => courseCard(call, space));
  });

  routes.post('/v1/community/:communityId/spaces/:spaceId/join', (call) => {
    // The check runs before the change, so a member can't join a space whose content they may not
    // see.
    const space = visibleSpace(call);
    joinSpace(call.world, call.community, space, call.member);
    return answer(call, space);
  });
  routes.post('/v1/community/:communityId/spaces/:spaceId/leave', (call) => {
    const space = visibleSpace(call);
    leaveSpace(call.community, space, call.member);
    return answer(call, space);
  });

  topicRoutes(routes);

  routes.get('/v1/community/:communityId/community_links', ({ community }) => community.links);
  routes.get('/v3/community/:communityId/spaces/:spaceId/bookmarks', (call) => ({
    records: spaceLinks(visibleSpace(call), call.community),
  }));

  routes.get('/v3/community/:communityId/space_notification_details', (call) =>
    call.community.spaces
      .filter((space) => space.memberIds.has(call.member.id))
      .map((space) => unreadDetails(call, space)),
  );

  const membership = '/v3/community/:communityId/space_members/:spaceMemberId';
  // The id in the path is not stored on a row: it is worked out again for each space with the
  // calling member and compared as text.
  const findOwn = ({ community, member, params }: MemberCall) =>
    found(
      community.spaces.find((one) => String(spaceMemberId(one, member)) === params.spaceMemberId),
    );
  routes.post(`${membership}/mark_as_read`, (call) => {
    // The stored time is the line that unreadDetails draws between read and unread posts, so later
    // posts count as unread again.
    findOwn(call).readAt.set(call.member.id, new Date().toISOString());
    announceNotifications(call.world, call.community, call.member.id, 'notificationRead');
  });
  routes.put(membership, (call) => {
    const space = findOwn(call);
    // Just an explicit false records the greeting. A missing field or true changes nothing, and
    // the space is answered all the same.
    if (call.body.display_space_welcome_banner === false) space.greetedIds.add(call.member.id);
    return answer(call, space);
  });
}

/** The links of the community, in the open and once more in a folder; spaces for pictures have none. */
function spaceLinks(space: SpaceRow, { links }: CommunityState): SpaceLinkData[] {
  if (space.space_type === 'image') return [];
  const [first, ...others] = links;
  const folder = { id: 100, name: 'On the shelf', display_type: 'folder', links };
  // Three links give four records: the first with an emoji, the two others as they are, and the
  // folder holding all three. Without links the folder is still there, empty.
  return [...(first ? [{ ...first, emoji: '🕘' }] : []), ...others, folder];
}

function topicRoutes(routes: Api['member']) {
  const draw = ({ id, name, admin_only }: CommunityState['topics'][number]) => ({
    id,
    name,
    admin_only,
  });
  routes.get('/v3/community/:communityId/spaces/:spaceId/topics', (call) => {
    const { id } = visibleSpace(call);
    const topics = call.community.topics.filter(({ spaceIds }) => spaceIds.includes(id));
    return page(topics, call.query, draw);
  });
  routes.get('/v3/community/:communityId/topics', ({ community, query }) =>
    page(community.topics, query, draw),
  );
  routes.get('/v3/community/:communityId/course_topics', ({ community, query }) => {
    const courses = community.spaces.filter((space) => space.space_type === 'course');
    // One course among its spaces is enough for a topic to be kept.
    const topics = community.topics.filter(({ spaceIds }) =>
      courses.some(({ id }) => spaceIds.includes(id)),
    );
    return page(topics, query, draw);
  });
}

/** The directory also tells how far the member has come in a course. */
function courseCard({ community, member }: MemberCall, space: SpaceRow) {
  const lessons = community.lessons.filter(({ spaceId }) => spaceId === space.id);
  return {
    ...spaceAnswer(community, space, member),
    space_group: { name: space.space_group_name },
    joined: space.memberIds.has(member.id),
    is_new: false,
    is_draft: false,
    lessons_count: lessons.length,
    completed_lessons_count: lessons.filter(({ completedBy }) => completedBy.has(member.id)).length,
  };
}

function unreadDetails(
  { community, member }: MemberCall,
  space: SpaceRow,
): SpaceNotificationDetail {
  // Who never marked a space as read has seen everything but the last day.
  const readAt = space.readAt.get(member.id) ?? new Date(Date.now() - 86_400_000).toISOString();
  return {
    id: space.id,
    unread_notifications_count: community.notifications.filter(
      (one) => one.memberId === member.id && one.spaceId === space.id && !one.readAt,
    ).length,
    unread_content_count: community.posts.filter(
      (post) => post.spaceId === space.id && post.memberId !== member.id && post.createdAt > readAt,
    ).length,
  };
}
