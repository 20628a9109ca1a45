import { useEffect, useEffectEvent } from 'react';

import { isFree, letIn, replace } from '@/data/drafts/changes';
import type { Draft, Written } from '@/data/drafts/records';
import { type FindSent, takeBackLastRun } from '@/data/drafts/sending';
import { changeDraft, NOTHING, useDraft } from '@/data/drafts/store';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';

/** While a post is on its way its form shows it, and nothing can be written over it. */
const getSent = (draft: Draft) => (isFree(draft) ? draft.sent.at(-1) : undefined);

/** A space that was picked for nothing would take the next post away from where it is begun. */
const begin = (draft: Draft) =>
  letIn(draft.post && isFree(draft) ? { ...draft, post: undefined } : draft);

/** The post that is being written at a place; absent until the copy of the last run has been read. */
export function useWrittenPost(place: string, findSent: FindSent) {
  const draft = useDraft(place, (whole) => whole);
  useEffect(() => changeDraft(place, begin), [place]);

  // Whose posts these are has to be known, to look for them.
  const { currentCommunityMember } = useCommunityMemberContext();
  const canLook = draft !== undefined && Boolean(currentCommunityMember);
  const takeBack = useEffectEvent(() => void takeBackLastRun(place, findSent));
  useEffect(() => {
    if (canLook) takeBack();
  }, [place, canLook]);

  const sent = draft && getSent(draft);
  return {
    written: sent ?? draft,
    isSending: sent !== undefined,
    change: (getChanges: (latest: Written) => Partial<Written>) =>
      changeDraft(place, (latest) => {
        if (getSent(latest)) return latest;
        const changed = { ...latest, ...getChanges(latest) };
        // The doubt whether it has arrived ends with a post that the member takes back.
        return isFree(changed) ? replace(changed, { ...NOTHING, post: changed.post }) : changed;
      }),
  };
}
