import { atom, useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';
import { hasUnsent, waitForLastRun } from '@/richText/composer/unsentMessages';

type ReplyTarget = {
  /** The comment that is answered; absent while a new one is written. */
  commentId?: number;
  /** Whose name the text begins with. */
  greetedSgid?: string;
};

/** By the keys of the drafts: the same post may be open twice. */
const replyTargets = atom<Partial<Record<string, ReplyTarget>>>({});

const NOBODY: ReplyTarget = {};

const ignore = () => {};

/** What the text answers. It is kept with the draft, which would else come back as a new comment. */
export function useReplyTarget(draftKey: string) {
  const store = useStore();
  const storageKey = `${draftKey}-target`;
  const target = useAtomValue(replyTargets)[draftKey] ?? NOBODY;

  useEffect(() => {
    const read = () => store.get(replyTargets)[draftKey];
    const before = read();
    const restore = async () => {
      const stored = getStorageData<ReplyTarget>(storageKey);
      // Without a text nobody knows any more that "Reply" was tapped.
      const kept = (await hasUnsent(draftKey)) ? (before ?? (await stored)) : null;
      // What has been chosen meanwhile is newer.
      if (read() !== before) return;
      const restored = kept ?? NOBODY;
      store.set(replyTargets, (others) => ({ ...others, [draftKey]: restored }));
      // The reply may turn out to have arrived before the app ended.
      await waitForLastRun(draftKey);
      if (read() !== restored || (await hasUnsent(draftKey))) return;
      store.set(replyTargets, (others) => ({ ...others, [draftKey]: NOBODY }));
    };
    restore().catch(ignore);
  }, [draftKey, storageKey, store]);

  const setTarget = (chosen: ReplyTarget) => {
    store.set(replyTargets, (others) => ({ ...others, [draftKey]: chosen }));
    setStorageData(storageKey, chosen).catch(ignore);
  };
  return {
    target,
    setTarget,
    /** The member may have begun another reply while the one to `answered` was sent. */
    endReply(answered = target) {
      if (store.get(replyTargets)[draftKey] === answered) setTarget(NOBODY);
    },
  };
}
