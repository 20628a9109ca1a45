/*
 * Shows poll cards in their stages and lets them be played without a server. A small wrapper keeps
 * the vote in local state and swaps the poll it hands to the card, so the samples do not affect
 * each other.
 */
import { useState } from 'react';

import type { PollData } from '@/data/polls/records';
import { PollCard } from '@/richText/view/polls/PollCard';
import { PollsSkeleton } from '@/richText/view/polls/PollsSkeleton';

import { Sample } from '../Sample';
import { inDays, longTexts, openPoll, withResults } from '../samplePolls';

/** Votes count here as the server would count them. */
function PlayedPoll({ poll, isCreator = false }: { poll: PollData; isCreator?: boolean }) {
  // Three states: undefined means untouched, so the given poll is shown; null means the vote was
  // taken back; a number is the chosen option. Voting for 2 shows the results with 2 as the
  // answer, and undoing shows the open poll with null. The poll marked as voted starts untouched,
  // so it offers no undo before a vote is cast here.
  const [vote, setVote] = useState<number | null>();
  return (
    <PollCard
      poll={
        vote === undefined
          ? poll
          : {
              ...(vote === null ? openPoll : withResults),
              community_member_response_option_id: vote,
            }
      }
      isCreator={isCreator}
      onVote={setVote}
      onUndo={vote ? () => setVote(null) : undefined}
    />
  );
}

export function Section() {
  return (
    <>
      <Sample name="Open">
        <PlayedPoll poll={openPoll} />
      </Sample>
      <Sample name="Results and voters for its creator only">
        <PlayedPoll isCreator poll={{ ...withResults, allow_members_to_view_results: false }} />
      </Sample>
      <Sample name="Results hidden, no end">
        <PlayedPoll poll={{ ...openPoll, closes_at: null, allow_members_to_view_results: false }} />
      </Sample>
      <Sample name="Voted">
        <PlayedPoll poll={{ ...withResults, community_member_response_option_id: 1 }} />
      </Sample>
      <Sample name="Ended">
        <PlayedPoll poll={{ ...withResults, closes_at: inDays(-1) }} />
      </Sample>
      <Sample name="Long texts, many options">
        <PlayedPoll poll={longTexts} />
      </Sample>
      <Sample name="Loading">
        <PollsSkeleton />
      </Sample>
    </>
  );
}
