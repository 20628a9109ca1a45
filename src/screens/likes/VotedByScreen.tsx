/*
 * Lists the voters of one poll option and shows the option with its share of the votes in the
 * header. The two come from different sources: the header reads the results inside the poll from
 * the route, and the list is loaded by the query.
 */
import { useLayoutEffect } from 'react';

import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { Display } from '@/components/typography/Display';
import { useGetPollResponseVotes } from '@/data/polls/queries';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { ReactionListTemplate } from '@/screens/members/list/ReactionListTemplate';
import { CountTitle } from '@/screens/shared/header/CountTitle';

/** Who voted for one option of a poll. */
export function VotedByScreen({ navigation, route }: ScreenProps<'VotedByScreen'>) {
  const { poll, pollOption } = route.params;
  const { pollResponseVotes, isLoading, ...query } = useGetPollResponseVotes({
    pollId: poll.id,
    pollOptionId: pollOption.id,
  });

  useLayoutEffect(() => {
    // Without results, or without an entry for this option, the header falls back to 0 percent and
    // 0 votes.
    const result = poll.results?.detailed_results?.find(
      ({ poll_option_id }) => poll_option_id === pollOption.id,
    );
    // The share is rounded to a whole number, so 37.14 is shown as 37.
    const count = t('post.polls.completeVoteResults', {
      percentage: Math.round(result?.percentage ?? 0),
      votes: result?.responses ?? 0,
    });
    navigation.setOptions({
      headerTitle: () => (
        <CountTitle count={count}>
          <Display numberOfLines={1}>{pollOption.value}</Display>
        </CountTitle>
      ),
    });
  }, [navigation, poll, pollOption]);

  // A vote without a member maps to an empty array and drops out of the list. Two votes of which
  // one has no member give one row, while the header still says two.
  return (
    <ReactionListTemplate
      query={query}
      memberList={pollResponseVotes.flatMap(({ community_member }) => community_member ?? [])}
      isLoading={isLoading}
      emptyComponent={
        <EmptyMessage
          title={t('post.polls.noVotes')}
          description={t('post.polls.noVotesDescription')}
        />
      }
    />
  );
}
