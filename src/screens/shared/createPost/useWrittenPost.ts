import { useEffect, useEffectEvent } from 'react';

import { isFree, letIn } from '@/data/drafts/changes';
import type { Draft, Written } from '@/data/drafts/records';
import { type FindSent, takeBackLastRun } from '@/data/drafts/sending';
import { changeDraft, useDraft } from '@/data/drafts/store';

/** While a post is on its way its form shows it, and nothing can be written over it. */
const getSent = (draft: Draft) => (isFree(draft) ? draft.sent.at(-1) : undefined);

/** A space that was picked for nothing would take the next post away from where it is begun. */
const begin = (draft: Draft) =>
  letIn(draft.post && isFree(draft) ? { ...draft, post: undefined } : draft);

/** The post that is being written at a place; absent until the copy of the last run has been read. */
export function useWrittenPost(place: string, findSent: FindSent) {
  const draft = useDraft(place, (whole) => whole);
  const isRead = draft !== undefined;
  const takeBack = useEffectEvent(() => {
    changeDraft(place, begin);
    void takeBackLastRun(place, findSent);
  });
  useEffect(() => {
    if (isRead) takeBack();
  }, [place, isRead]);

  const sent = draft && getSent(draft);
  return {
    written: sent ?? draft,
    isSending: sent !== undefined,
    change: (getChanges: (latest: Written) => Partial<Written>) =>
      changeDraft(place, (latest) =>
        getSent(latest) ? latest : { ...latest, ...getChanges(latest) },
      ),
  };
}
