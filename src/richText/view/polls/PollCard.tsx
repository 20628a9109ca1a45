/*
 * Draws a poll as a framed card with its title, a row for each option and a footer for the note
 * and the undo link. The rights, the end of the poll and the results are worked out once at the
 * top and then handed to the rows, the menu and the note. The card keeps no vote of its own: it
 * reads the member's answer from the poll and reports a press through onVote, so the picture
 * changes when a new poll comes in.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { asAnsweredList, asList } from '@/api/query/asList';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import type { PollData } from '@/data/polls/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { getNow, useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';

import { PollDropdown } from './PollDropdown';
import { PollItem } from './PollItem';

type PollCardProps = {
  poll: PollData;
  isCreator: boolean;
  /** Draws the "Undo" link. */
  onUndo?: () => void;
  onVote: (optionId: number) => void;
};

/**
 * Stands between the parts of the note and also before the undo link.
 */
const SEPARATOR = ' • ';

export function PollCard({ poll, isCreator, onUndo, onVote }: PollCardProps) {
  const { border, labels, messaging } = useTheme();
  // Both values depend on the clock as well as on the poll, so they are worked out inside
  // useAsOfNow.
  const isClosed = useAsOfNow(() => hasEnded(poll.closes_at));
  const timeLeft = useAsOfNow(() => getTimeDistanceFromNowStrict(poll.closes_at));
  // A missing permission counts as a refusal, but the creator may look regardless. This governs
  // the menu and the count of votes, not the percentages in the rows.
  const mayViewResults = isCreator || poll.allow_members_to_view_results === true;
  // Once this holds an option's id the rows are disabled, so another choice needs the first one
  // undone.
  const votedOptionId = poll.community_member_response_option_id;
  // No list and an empty list differ: without one the rows hide their percentages, with an empty
  // one they show 0%.
  const results = asAnsweredList(poll.results?.detailed_results);
  const note = writeNote(poll, { isClosed, timeLeft, mayViewResults });

  return (
    // Taps between the options must not reach a card around the poll.
    <Pressable accessible={false} style={[styles.frame, { borderColor: border.primary }]}>
      <View style={styles.header}>
        <View style={styles.title}>
          <Headline
            type="semibold"
            color={labels.primary}
            textAlign="left"
            accessibilityLabel="Poll Title"
          >
            {poll.title}
          </Headline>
        </View>
        {mayViewResults && <PollDropdown poll={poll} pollResults={results ?? []} />}
      </View>
      {asList(poll.poll_options).map(({ id, value }) => (
        <PollItem
          key={id}
          pollId={id}
          text={value}
          percentage={results?.find((result) => result.poll_option_id === id)?.percentage ?? 0}
          votedOptionId={votedOptionId}
          shouldShowResults={Boolean(results)}
          disabled={isClosed || Boolean(votedOptionId)}
          onPress={onVote}
        />
      ))}
      {Boolean(note || onUndo) && (
        <View style={styles.footer}>
          {Boolean(note) && (
            <Display
              type="footnote"
              color={labels.secondary}
              textAlign="left"
              accessibilityLabel="Footer Note"
            >
              {note}
            </Display>
          )}
          {onUndo && (
            <Pressable accessibilityRole="button" hitSlop={12} onPress={onUndo} style={styles.undo}>
              <Display type="footnote" color={labels.secondary}>
                {SEPARATOR}
              </Display>
              <Display type="footnote" color={messaging.blue}>
                {t('post.polls.undo')}
              </Display>
            </Pressable>
          )}
        </View>
      )}
    </Pressable>
  );
}

/**
 * A poll without a closing time stays open. An unreadable time gives NaN, which is not less than
 * anything, so that poll counts as open too.
 */
const hasEnded = (closesAt: PollData['closes_at']) =>
  Boolean(closesAt) && new Date(String(closesAt)).getTime() < getNow();

/**
 * Joins at most two parts. The count shows to those who may view results, and to everybody after
 * the end; the word that the poll has ended replaces the time left. With 3 votes, an ended poll
 * gives "3 votes • Poll ended", while a member without rights gets an empty text from an open poll
 * that has no closing time, and the card then leaves the note out.
 */
function writeNote(
  { results }: PollData,
  state: { isClosed: boolean; timeLeft: string; mayViewResults: boolean },
) {
  const { isClosed, timeLeft, mayViewResults } = state;
  const votes = results?.total_responses ?? 0;
  const parts: string[] = [];
  if (mayViewResults || isClosed) parts.push(t('post.polls.results', { votes, count: votes }));
  if (isClosed) {
    parts.push(t('post.polls.ended'));
  } else if (timeLeft) {
    parts.push(t('post.polls.timeLeft', { timeLeft }));
  }
  return parts.join(SEPARATOR);
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderWidth: 1, borderRadius: 8, padding: 16, gap: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  title: { flex: 1 },
  footer: { flexDirection: 'row', flexWrap: 'wrap' },
  undo: { flexDirection: 'row' },
});
