import { usePagedList } from '@/api/query/usePagedList';
import { getPollResponseVotesUrl } from '@/api/urls/polls';
import type { ListedMember } from '@/data/members/records';
import { useCommunityContext } from '@/data/session/CommunityContext';

type PollResponseVote = { id: number; community_member?: ListedMember | null };
type ChosenOption = { pollId: number; pollOptionId: number };

/** The votes for one option of a poll. */
export function useGetPollResponseVotes({ pollId, pollOptionId }: ChosenOption) {
  const { currentCommunity } = useCommunityContext();
  const communityId = currentCommunity?.id ?? 0;

  const { records, ...query } = usePagedList<PollResponseVote>(
    ['get-poll-response-votes', communityId, pollId, pollOptionId],
    (pageParam) => getPollResponseVotesUrl({ communityId, pollId, pollOptionId, pageParam }),
    { enabled: Boolean(communityId && pollId && pollOptionId) },
  );
  return { pollResponseVotes: records, ...query };
}
