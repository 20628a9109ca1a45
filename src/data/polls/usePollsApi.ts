import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { useMutation } from '@/api/query/useMutation';
import { useQuery } from '@/api/query/useQuery';
import { getPollResponseUrl, getPollUrl } from '@/api/urls/polls';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { showToast } from '@/device/toast/showToast';

import type { PollData } from './records';

type Vote = { pollId: number; pollOptionId: number };

/** A poll and the member's own answer to it, which every view of the poll shows at once. */
export function usePollsApi({ sgid }: { sgid: string }) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const queryKey = ['get-poll', sgid];
  const {
    data: poll,
    isLoading,
    isRefetching,
    refetch,
  } = useQuery<PollData>(
    queryKey,
    () => fetchRequest(getPollUrl({ communityId, sgid }), {}, true),
    { enabled: sgid !== '' },
  );

  const showAnswer = (optionId: number | null) => {
    // A record on its way was read before the answer and would take it back.
    void queryClient.cancelQueries({ queryKey, exact: true });
    apiClient.setQueryData<PollData>(
      queryKey,
      (record) => record && { ...record, community_member_response_option_id: optionId },
    );
  };

  const settings = {
    // One request at a time, so that an undo can't overtake its vote.
    scope: { id: `poll-${sgid}` },
    onSettled: () => void refetch(),
  };

  const { mutateAsync: sendVote } = useMutation<unknown, Vote>(
    ({ pollId, pollOptionId }) => {
      const body = JSON.stringify({ poll_option_id: pollOptionId });
      const url = getPollResponseUrl({ communityId, pollId });
      return fetchRequest(url, { method: 'POST', body }, true);
    },
    {
      ...settings,
      onError: (error) => {
        showAnswer(null);
        showToast(error.message);
      },
    },
  );

  const respondToPoll = async (vote: Vote) => {
    // A second option can be pressed before the first vote is drawn.
    if (apiClient.getQueryData<PollData>(queryKey)?.community_member_response_option_id) return;
    showAnswer(vote.pollOptionId);
    await sendVote(vote);
  };

  const { mutateAsync: deletePollResponse, isLoading: isUndoing } = useMutation<
    unknown,
    Pick<Vote, 'pollId'>
  >(
    ({ pollId }) =>
      fetchRequest(getPollResponseUrl({ communityId, pollId }), { method: 'DELETE' }, true),
    {
      ...settings,
      onSuccess: () => showAnswer(null),
      onError: (error) => showToast(error.message),
    },
  );

  return { poll, isLoading, isRefetching, refetch, respondToPoll, deletePollResponse, isUndoing };
}
