import { atom, useAtom } from 'jotai';
import { useEffect } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';

type ReplyTarget = {
  /** The comment that is answered; absent while a new one is written. */
  commentId?: number;
  /** Whose name the text begins with. */
  greetedSgid?: string;
};

/** By the keys of the drafts: the same post may be open twice. */
const replyTargets = atom<Record<string, ReplyTarget>>({});

const ignore = () => {};

/** What the text answers. It is kept with the draft, which would else come back as a new comment. */
export function useReplyTarget(draftKey: string) {
  const [targets, setTargets] = useAtom(replyTargets);
  const storageKey = `${draftKey}-target`;

  useEffect(() => {
    const restore = (stored: ReplyTarget | null) => {
      // What has been chosen meanwhile is newer.
      if (stored) setTargets((newer) => ({ [draftKey]: stored, ...newer }));
    };
    getStorageData<ReplyTarget>(storageKey).then(restore, ignore);
  }, [draftKey, storageKey, setTargets]);

  const setTarget = (target: ReplyTarget) => {
    setTargets((others) => ({ ...others, [draftKey]: target }));
    setStorageData(storageKey, target).catch(ignore);
  };
  return [targets[draftKey] ?? {}, setTarget] as const;
}
