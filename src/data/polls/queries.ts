/*
 * Pages through the votes given for one option of a poll. Poll and option are both in the key, so
 * each option has its own list, and nothing is requested while either id is 0.
 */
import { getPollResponseVotesUrl } from '@/api/urls/polls';
import type { ListedMember } from '@/data/members/records';
import { useCommunityList } from '@/data/session/useCommunityQuery';

type PollResponseVote = { id: number; community_member?: ListedMember | null };
type ChosenOption = { pollId: number; pollOptionId: number };

/** The votes for one option of a poll. */
export function useGetPollResponseVotes({ pollId, pollOptionId }: ChosenOption) {
  const { records, ...query } = useCommunityList<PollResponseVote>(
    ['get-poll-response-votes', pollId, pollOptionId],
    (communityId, pageParam) =>
      getPollResponseVotesUrl({ communityId, pollId, pollOptionId, pageParam }),
    { enabled: Boolean(pollId && pollOptionId) },
  );
  return { pollResponseVotes: records, ...query };
}
