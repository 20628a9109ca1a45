import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { asList } from '@/api/query/asList';
import { getStorageData, setStorageData } from '@/api/storage';

import type { ComposerAttachment } from './records';

type Change = (attachments: ComposerAttachment[]) => ComposerAttachment[];

const NONE: ComposerAttachment[] = [];

/** By the keys of drafts. */
const keptAttachments = atom<Partial<Record<string, ComposerAttachment[]>>>({});

const getStorageKey = (draftKey: string) => `${draftKey}-files`;

/** Tells lists apart that the next run has to know of; how far an upload is changes nothing. */
const nameAll = (attachments: ComposerAttachment[]) =>
  attachments.map(({ id, isUploaded }) => `${id} ${isUploaded}`).join();

export const getKeptAttachments = (draftKey: string) =>
  getDefaultStore().get(keptAttachments)[draftKey] ?? NONE;

export function changeKeptAttachments(draftKey: string, change: Change) {
  const before = getKeptAttachments(draftKey);
  const changed = change(before);
  getDefaultStore().set(keptAttachments, (others) => ({ ...others, [draftKey]: changed }));
  if (nameAll(changed) === nameAll(before)) return;
  // What a full device does not take lasts as long as the app runs.
  setStorageData(getStorageKey(draftKey), changed).catch(() => {});
}

const lastRuns = new Map<string, Promise<void>>();

/** Brings back, once, what was attached when the app ended. */
export function restoreAttachments(draftKey: string): Promise<void> {
  const restoring = lastRuns.get(draftKey) ?? takeFromLastRun(draftKey).catch(() => {});
  lastRuns.set(draftKey, restoring);
  return restoring;
}

async function takeFromLastRun(draftKey: string) {
  const stored = await getStorageData<ComposerAttachment[]>(getStorageKey(draftKey));
  const files = asList(stored).map((file) =>
    // Its upload ended with the app. The member is told, and may try again.
    file.isUploaded ? file : { ...file, isUploading: true, hasFailed: true },
  );
  if (files.length > 0) changeKeptAttachments(draftKey, (others) => [...files, ...others]);
}

/**
 * What is attached to a text. With the key of its draft it is there as long as the text, wherever
 * that is open; without one it goes with the component.
 */
export function useAttachmentList(
  draftKey?: string,
): [ComposerAttachment[], (change: Change) => void] {
  const own = useState(NONE);
  const kept = useAtomValue(keptAttachments);
  useEffect(() => {
    if (draftKey) void restoreAttachments(draftKey);
  }, [draftKey]);
  if (!draftKey) return own;
  return [kept[draftKey] ?? NONE, (change) => changeKeptAttachments(draftKey, change)];
}
