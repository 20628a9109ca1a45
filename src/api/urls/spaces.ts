/*
 * Builds the addresses for spaces, their members and topics, community links and checkout
 * confirmations. Ids, slugs and tokens go into the path through `route`, and lists add their page
 * and size through `withQuery`. The version and the singular or plural community segment differ
 * from path to path, so neither can be copied from a neighbour.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

type InSpace = InCommunity & { spaceId: Id };
type OfSpaceMember = InCommunity & { spaceMemberId: Id };

export const getSpacesUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/spaces`;

export const getSpaceUrl = ({ communityId, spaceId }: InSpace) =>
  route`/v1/community/${communityId}/spaces/${spaceId}`;

/**
 * The same path as `getSpaceUrl`, with the slug in the place of the id. A slug may come from a
 * link, so a slash in it is encoded and stays within the segment, and a slug of `.` or `..` throws
 * instead of changing the path.
 */
export const getSpaceBySlugUrl = ({
  communityId,
  spaceSlug,
}: InCommunity & { spaceSlug: string }) => route`/v1/community/${communityId}/spaces/${spaceSlug}`;

/**
 * The defaults are written out too: page 1 of type course gives
 * `page=1&space_type=course&sort=directory&per_page=30&only_joined=false`. Without a topic,
 * `topics` is left out.
 */
export const getSpaceSearchUrl = ({
  communityId,
  pageParam,
  spaceType,
  sort = 'directory',
  onlyJoined = false,
  activeTopicId,
}: Paged & { spaceType: string; sort?: string; onlyJoined?: boolean; activeTopicId?: Id }) =>
  withQuery(
    route`/v3/communities/${communityId}/search/spaces`,
    { page: pageParam, space_type: spaceType, sort, per_page: 30, only_joined: onlyJoined },
    { topics: activeTopicId },
  );

export const getJoinSpace = ({ communityId, spaceId }: InSpace) =>
  route`/v1/community/${communityId}/spaces/${spaceId}/join`;

export const getLeaveSpace = ({ communityId, spaceId }: InSpace) =>
  route`/v1/community/${communityId}/spaces/${spaceId}/leave`;

/**
 * The token stands in for the space id, so a caller can join without knowing the space.
 */
export const getJoinSpaceWithInvitationToken = ({
  communityId,
  invitationToken,
}: InCommunity & { invitationToken: string }) =>
  route`/v3/community/${communityId}/invitation_links/${invitationToken}/join`;

export const getSpaceLinks = ({ communityId, spaceId }: InSpace) =>
  route`/v3/community/${communityId}/spaces/${spaceId}/bookmarks`;

/**
 * Gives an address, not a request body. It takes the id of the membership, which can't be swapped
 * for a `spaceId`.
 */
export const updateSpaceMemberPayload = ({ communityId, spaceMemberId }: OfSpaceMember) =>
  route`/v3/community/${communityId}/space_members/${spaceMemberId}`;

export const getMarkAllContentAsReadUrl = ({ communityId, spaceMemberId }: OfSpaceMember) =>
  route`/v3/community/${communityId}/space_members/${spaceMemberId}/mark_as_read`;

export const getUnreadSpaceNotificationsUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/space_notification_details`;

export const getCommunityLinks = ({ communityId }: InCommunity) =>
  route`/v1/community/${communityId}/community_links`;

export const getTopicsUrl = ({ communityId, spaceId, pageParam }: Paged & InSpace) =>
  withQuery(route`/v3/community/${communityId}/spaces/${spaceId}/topics`, {
    page: pageParam,
    per_page: 20,
  });

export const getAllTopicsUrl = ({ communityId, pageParam }: Paged) =>
  withQuery(route`/v3/community/${communityId}/topics`, { page: pageParam, per_page: 20 });

export const getCourseTopicsUrl = ({ communityId, pageParam }: Paged) =>
  withQuery(route`/v3/community/${communityId}/course_topics`, { page: pageParam, per_page: 20 });

export const getCheckoutConfirmationUrl = ({
  communityId,
  transactionId,
}: InCommunity & { transactionId: Id }) =>
  route`/v1/community/${communityId}/paywalls/checkout/confirmations/${transactionId}`;
