import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { LoadFailure } from '@/components/containers/LoadFailure';
import { usePollsApi } from '@/data/polls/usePollsApi';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { readAttribute, type TagProps } from '@/richText/view/tagProps';

import { PollCard } from './PollCard';
import { PollsSkeleton } from './PollsSkeleton';

const UNDO_WINDOW_MS = 15_000;

/** A poll that a body refers to by its signed id. */
export function Poll({ tnode }: TagProps<'poll'>) {
  const sgid = readAttribute(tnode.attributes.sgid);
  // The offer to undo must not pass on to another poll when a list uses its row again.
  return <PollView key={sgid} sgid={sgid} />;
}

function PollView({ sgid }: { sgid: string }) {
  const { poll, isLoading, refetch, respondToPoll, deletePollResponse } = usePollsApi({ sgid });
  const { currentCommunityMember } = useCommunityMemberContext();
  const [canUndo, setCanUndo] = useState(false);

  useEffect(() => {
    if (!canUndo) return;
    const timer = setTimeout(() => setCanUndo(false), UNDO_WINDOW_MS);
    return () => clearTimeout(timer);
  }, [canUndo]);

  if (isLoading) return <PollsSkeleton />;
  if (!poll) return <LoadFailure onRetry={() => void refetch()} style={styles.failure} />;

  const closeUndoWindow = () => setCanUndo(false);
  const handleUserVote = (pollOptionId: number) => {
    setCanUndo(true);
    // The mutation tells the member, and after a lost answer the vote may count.
    respondToPoll({ pollId: Number(poll.id), pollOptionId }).catch(() => {});
  };
  const handleUndoPoll = () => {
    // Closed before the answer comes, since the member may have voted again by then.
    closeUndoWindow();
    // The mutation tells the member of a refusal.
    deletePollResponse({ pollId: Number(poll.id) }).catch(() => setCanUndo(true));
  };

  const hasVoted = Boolean(poll.community_member_response_option_id);
  const memberId = currentCommunityMember?.id;
  return (
    <PollCard
      poll={poll}
      isCreator={memberId !== undefined && poll.community_member_id === memberId}
      onUndo={canUndo && hasVoted ? handleUndoPoll : undefined}
      onVote={handleUserVote}
    />
  );
}

const styles = StyleSheet.create({ failure: { padding: 16 } });
