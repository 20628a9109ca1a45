/*
 * Builds the addresses of a community's members: lists and search, a member's profile and
 * contributions, tags and gamification. Paths under `communities/` and `community/` both occur,
 * and the wording belongs to each route, so neither can be swapped for the other by analogy.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

type OfMember = InCommunity & { memberId: Id };

/**
 * The search text and the space narrow the list only when given: page 2 in space 3 gives
 * `?per_page=20&page=2&space_id=3`.
 */
export const getMembersUrl = ({
  communityId,
  perPage = 20,
  pageParam,
  searchText,
  spaceId,
}: Paged & { perPage?: number; searchText?: string; spaceId?: Id }) =>
  withQuery(
    route`/v3/communities/${communityId}/community_members`,
    { per_page: perPage, page: pageParam },
    { search_text: searchText, space_id: spaceId },
  );

/**
 * Only the paging is in this address, so the caller has to send the search terms some other way.
 */
export const searchMemberUrl = ({ communityId, pageParam }: Paged) =>
  withQuery(route`/v3/communities/${communityId}/search/community_members`, {
    page: pageParam,
    per_page: 20,
  });

export const getMemberTagsUrl = ({ communityId, pageParam }: Paged) =>
  withQuery(route`/v3/communities/${communityId}/member_tags`, { per_page: 20, page: pageParam });

export const getMemberPublicProfileUrl = ({ communityId, memberId }: OfMember) =>
  route`/v3/communities/${communityId}/community_members/${memberId}/public_profile`;

/**
 * Sends no `per_page`, as do the two lists below, so the page size is left to the server and
 * callers can't assume 20.
 */
export const getPostsByMemberId = ({ communityId, memberId, pageParam }: Paged & OfMember) =>
  withQuery(route`/v1/community/${communityId}/community_members/${memberId}/posts`, {
    page: pageParam,
  });

export const getCommentsByMemberId = ({ communityId, memberId, pageParam }: Paged & OfMember) =>
  withQuery(route`/v1/community/${communityId}/community_members/${memberId}/comments`, {
    page: pageParam,
  });

export const getSpacesByMemberId = ({ communityId, memberId, pageParam }: Paged & OfMember) =>
  withQuery(route`/v1/community/${communityId}/community_members/${memberId}/spaces`, {
    page: pageParam,
  });

export const getGamificationSettingsUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/gamification/settings`;

/**
 * The period is written even when empty, as `period=`.
 */
export const getLeaderboardUrl = ({ communityId, period }: InCommunity & { period: string }) =>
  withQuery(route`/v3/community/${communityId}/gamification/leaderboard`, { period });
