/*
 * Builds the addresses of a poll, the response to it and the paged votes for one of its options.
 */
import { route, withQuery, type Id, type InCommunity, type Paged } from './build';

type OfPoll = InCommunity & { pollId: Id };

/**
 * Characters such as `/` and `=` in the `sgid` are percent-encoded, so it can't split the path.
 */
export const getPollUrl = ({ communityId, sgid }: InCommunity & { sgid: string }) =>
  route`/v3/community/${communityId}/polls/sgid/${sgid}`;

export const getPollResponseUrl = ({ communityId, pollId }: OfPoll) =>
  route`/v3/community/${communityId}/polls/${pollId}/poll_response`;

export const getPollResponseVotesUrl = ({
  communityId,
  pollId,
  pollOptionId,
  pageParam,
}: Paged & OfPoll & { pollOptionId: Id }) =>
  withQuery(route`/v3/community/${communityId}/polls/${pollId}/poll_responses`, {
    poll_option_id: pollOptionId,
    page: pageParam,
    per_page: 20,
  });
