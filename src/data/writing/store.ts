import { useEffect, useSyncExternalStore } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';
import type { ComposerAttachment } from '@/data/uploads/records';

import { readFormerDraft } from './formerDrafts';
import { getDraftKey } from './places';
import type { Draft, Outgoing, Written } from './records';
import { hasOwnWords, NOTHING } from './written';

type Listener = (draft: Draft) => void;

export const EMPTY: Draft = { ...NOTHING, outbox: [] };

/**
 * The one record of each place where a member writes: what stands in the field, and what was sent from
 * there and not answered. The device's store has a copy for the next run.
 */
const drafts = new Map<string, Draft>();
const listeners = new Map<string, Set<Listener>>();
const readings = new Map<string, Promise<void>>();
/** Changes to drafts that are still being read, in their order. */
const waiting = new Map<string, ((draft: Draft) => Draft)[]>();

/** Absent until the copy of the last run has been read. */
export const getDraft = (place: string) => drafts.get(place);

/** Changes the draft, or does so once it has been read. */
export function changeDraft(place: string, change: (draft: Draft) => Draft) {
  const before = drafts.get(place);
  if (!before) {
    waiting.set(place, [...(waiting.get(place) ?? []), change]);
    return void readDraft(place);
  }
  const draft = change(before);
  if (draft === before) return;
  hold(place, draft);
  // What a full device doesn't take lasts as long as the app runs.
  setStorageData(getDraftKey(place), draft).catch(() => {});
}

/** For what may be written at any place. */
export const changeDrafts = (change: (draft: Draft) => Draft) =>
  drafts.forEach((_draft, place) => changeDraft(place, change));

export const changeOutgoing = ({ place, key }: Outgoing, changes: Partial<Outgoing>) =>
  changeDraft(place, (draft) => ({
    ...draft,
    outbox: draft.outbox.map((one) => (one.key === key ? { ...one, ...changes } : one)),
  }));

function hold(place: string, draft: Draft) {
  drafts.set(place, draft);
  listeners.get(place)?.forEach((listener) => listener(draft));
}

export const readDraft = (place: string): Promise<void> => {
  const reading =
    readings.get(place) ??
    getStorageData<Draft>(getDraftKey(place))
      .then((stored) => stored ?? readFormerDraft(place))
      .catch(() => undefined)
      .then((stored) => {
        hold(place, restore(stored ?? {}));
        // At once: a change that comes meanwhile would overtake them.
        waiting.get(place)?.forEach((change) => changeDraft(place, change));
        waiting.delete(place);
      });
  readings.set(place, reading);
  return reading;
};

/** It keeps the words in sight by itself, so a run need not tell again what the last one has told. */
const isForm = ({ choices, post }: Written) => Boolean(choices ?? post);

/** What was on its way when the app ended has lost its answer. */
function restore({ outbox = [], edit, ...stored }: Partial<Draft>): Draft {
  const written = endUploads({ ...NOTHING, ...stored });
  const isEdited = edit && edit.text !== (edit.edits?.shown ?? edit.edits?.text);
  return {
    // Nobody knows any more that "Reply" or "Edit" was tapped without a word.
    ...(written.answers && !hasOwnWords(written) ? NOTHING : written),
    edit: isEdited ? edit : undefined,
    outbox: outbox.map((one) => ({ ...one, state: 'unsent', isTold: isForm(one) && one.isTold })),
  };
}

/** The platform throws away what nobody has used: it would be missing in what is sent. */
const UPLOAD_LASTS_MS = 24 * 3_600_000;

export const canBeSent = ({ isUploaded, uploadedAt = 0 }: ComposerAttachment) =>
  isUploaded && Date.now() - uploadedAt < UPLOAD_LASTS_MS;

/** Uploads that ended with the app, or long ago, have failed: the member may try them again. */
export const endUploads = <T extends Written>(written: T): T => ({
  ...written,
  files: written.files.map((file) =>
    canBeSent(file) ? file : { ...file, isUploading: true, isUploaded: false, hasFailed: true },
  ),
});

/** Hears of each change to a draft. Gives the way to stop. */
export function followDraft(place: string, listener: Listener): () => void {
  const all = listeners.get(place) ?? new Set();
  listeners.set(place, all.add(listener));
  return () => void all.delete(listener);
}

/** A part of a place's draft; `undefined` until the copy of the last run has been read. */
export function useDraft<T>(place: string, select: (draft: Draft) => T): T | undefined {
  useEffect(() => void readDraft(place), [place]);
  return useSyncExternalStore(
    (listener) => followDraft(place, listener),
    () => {
      const draft = drafts.get(place);
      return draft && select(draft);
    },
  );
}
