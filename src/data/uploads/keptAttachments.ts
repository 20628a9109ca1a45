import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useState } from 'react';

import type { ComposerAttachment } from './records';

type Change = (attachments: ComposerAttachment[]) => ComposerAttachment[];

const NONE: ComposerAttachment[] = [];

/** By the keys of drafts. Whoever ends the app loses them: the system may have taken the files. */
const keptAttachments = atom<Partial<Record<string, ComposerAttachment[]>>>({});

export const getKeptAttachments = (draftKey: string) =>
  getDefaultStore().get(keptAttachments)[draftKey] ?? NONE;

export const changeKeptAttachments = (draftKey: string, change: Change) =>
  getDefaultStore().set(keptAttachments, (others) => ({
    ...others,
    [draftKey]: change(others[draftKey] ?? NONE),
  }));

/**
 * What is attached to a text. With the key of its draft it is there as long as the text, wherever
 * that is open; without one it goes with the component.
 */
export function useAttachmentList(
  draftKey?: string,
): [ComposerAttachment[], (change: Change) => void] {
  const own = useState(NONE);
  const kept = useAtomValue(keptAttachments);
  if (!draftKey) return own;
  return [kept[draftKey] ?? NONE, (change) => changeKeptAttachments(draftKey, change)];
}
