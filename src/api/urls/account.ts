/*
 * Builds the addresses for deactivating a community membership, inviting members in bulk and
 * filing support tickets, with the community id encoded into the path.
 */
import { route, type InCommunity } from './build';

export const getDeactivateAccountUrl = ({ communityId }: InCommunity) =>
  route`/v3/communities/${communityId}/community_member/deactivate`;

export const getInviteMembersUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/community_member_bulk_invitations`;

export const createSupportTicketUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/support_tickets`;
