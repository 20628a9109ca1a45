/*
 * Loads a poll by its `sgid` and lets the member vote or take the vote back. Both changes write
 * the chosen option into the cached poll at once, share one queue per poll and end with a refetch
 * that brings the true results.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { hasId } from '@/api/isAnswer';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { useQuery } from '@/api/query/useQuery';
import { getPollResponseUrl, getPollUrl } from '@/api/urls/polls';
import { useCommunityId } from '@/data/session/useCommunityId';

import type { PollData } from './records';

type Vote = { pollId: number; pollOptionId: number };

/** A poll and the member's own vote, which is an optimistic update. */
export function usePollsApi({ sgid }: { sgid: string }) {
  const communityId = useCommunityId();
  const queryKey = ['get-poll', sgid];
  const {
    data: poll,
    isLoading,
    isRefetching,
    refetch,
  } = useQuery<PollData>(
    queryKey,
    ({ signal }) =>
      fetchRequest(getPollUrl({ communityId, sgid }), { signal, isAnswer: hasId }, true),
    { enabled: sgid !== '' },
  );

  // Touches the member's choice and nothing else: percentages and totals stay as they were until
  // the refetch. Null stands for no vote.
  const showAnswer = (pollId: number, optionId: number | null) =>
    patchRecord<PollData>([queryKey], pollId, () => ({
      community_member_response_option_id: optionId,
    }));

  const settings = {
    // One after another: an undo must not overtake its vote.
    scope: () => `poll-${sgid}`,
    // Runs after a failure, too, so the poll shows what the server holds.
    onSettled: () => void refetch(),
  };

  const { mutateAsync: sendVote } = useMutation(
    ({ pollId, pollOptionId }: Vote) =>
      fetchRequest(
        getPollResponseUrl({ communityId, pollId }),
        { method: 'POST', body: JSON.stringify({ poll_option_id: pollOptionId }) },
        true,
      ),
    { ...settings, optimistic: ({ pollId, pollOptionId }) => showAnswer(pollId, pollOptionId) },
  );

  // Reads the cache, not `poll`, which is as old as the last render. A vote for option 4 writes 4
  // there, so a second press stops at the check; `deletePollResponse` writes null and opens voting
  // again.
  const respondToPoll = async (vote: Vote) => {
    // Ignores a second press that comes before the first vote is drawn.
    if (apiClient.getQueryData<PollData>(queryKey)?.community_member_response_option_id) return;
    await sendVote(vote);
  };

  const { mutateAsync: deletePollResponse, isLoading: isUndoing } = useMutation(
    ({ pollId }: Pick<Vote, 'pollId'>) =>
      fetchRequest(getPollResponseUrl({ communityId, pollId }), { method: 'DELETE' }, true),
    { ...settings, optimistic: ({ pollId }) => showAnswer(pollId, null) },
  );

  return { poll, isLoading, isRefetching, refetch, respondToPoll, deletePollResponse, isUndoing };
}
