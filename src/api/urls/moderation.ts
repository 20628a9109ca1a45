/*
 * Builds the addresses for reporting content, listing the reports and approving or rejecting one.
 */
import { route, withQuery, type Id, type InCommunity } from './build';

type OfFlaggedContent = InCommunity & { flaggedContentId: Id };

export const getReportContentUrl = ({ communityId }: InCommunity) =>
  route`/v1/community/${communityId}/flagged_contents`;

/**
 * Both filters are optional: post 5 alone gives `?post_id=5`. With neither, the address ends in a
 * bare `?`, which is an empty query.
 */
export const getFlaggedContentsUrl = ({
  communityId,
  postId,
  commentId,
}: InCommunity & { postId?: Id; commentId?: Id }) =>
  withQuery(
    route`/v3/community/${communityId}/flagged_contents`,
    {},
    { post_id: postId, comment_id: commentId },
  );

export const getApproveFlaggedContentUrl = ({ communityId, flaggedContentId }: OfFlaggedContent) =>
  route`/v3/community/${communityId}/flagged_contents/${flaggedContentId}/approve`;

export const getRejectFlaggedContentUrl = ({ communityId, flaggedContentId }: OfFlaggedContent) =>
  route`/v3/community/${communityId}/flagged_contents/${flaggedContentId}/reject`;
