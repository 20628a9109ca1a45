import { useEffect, useSyncExternalStore } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';
import type { ComposerAttachment } from '@/data/uploads/records';

import { readFormerDraft } from './formerDrafts';
import { getDraftKey } from './places';
import type { Draft, Written } from './records';

type Listener = (draft: Draft, before: Draft) => void;

export const NOTHING: Written = { text: '', files: [] };
const EMPTY: Draft = { ...NOTHING, sent: [], aside: [] };

/** Forms may ask for no text at all. */
export const hasChoices = ({ choices }: Written) => Object.keys(choices ?? {}).length > 0;

export const isEmpty = (written: Written) =>
  !written.text &&
  written.files.length === 0 &&
  !written.post?.title &&
  !written.post?.arrangement &&
  !hasChoices(written);

/**
 * The one record of each place where a member writes: the text, its files, what it answers, and what
 * is on its way from there. The device's store has a copy for the next run.
 */
const drafts = new Map<string, Draft>();
const listeners = new Map<string, Set<Listener>>();
const readings = new Map<string, Promise<void>>();
/** Changes to drafts that are still being read, in their order. */
const waiting = new Map<string, ((draft: Draft) => Draft)[]>();

/** By places that are gone, those that took their drafts: an upload or an answer may come later. */
const heirs = new Map<string, string>();
export const setHeir = (place: string, heir: string) => void heirs.set(place, heir);

/** Absent until the copy of the last run has been read. */
export const getDraft = (place: string) => drafts.get(heirs.get(place) ?? place);

/** Of the places that this run has read. */
export const changeDrafts = (
  isMeant: (place: string) => boolean,
  change: (draft: Draft) => Draft,
) => [...drafts.keys()].filter(isMeant).forEach((place) => changeDraft(place, change));

/** Changes the draft, or does so once it has been read. */
export function changeDraft(name: string, change: (draft: Draft) => Draft) {
  const place = heirs.get(name) ?? name;
  const before = drafts.get(place);
  if (!before) {
    waiting.set(place, [...(waiting.get(place) ?? []), change]);
    return void readDraft(place);
  }
  const draft = change(before);
  if (draft === before) return;
  hold(place, draft, before);
  // What a full device doesn't take lasts as long as the app runs.
  setStorageData(getDraftKey(place), draft).catch(() => {});
}

function hold(place: string, draft: Draft, before = EMPTY) {
  drafts.set(place, draft);
  listeners.get(place)?.forEach((listener) => listener(draft, before));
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

/** What the last run has left. Without words nobody knows any more that "Reply" was tapped. */
function restore({ sent = [], aside = [], newestId, missed, ...written }: Partial<Draft>): Draft {
  const draft = {
    ...NOTHING,
    ...endUploads(written),
    sent,
    aside: aside.map(endUploads),
    newestId,
    missed,
  };
  return isEmpty(draft) && !draft.edits
    ? { ...NOTHING, sent, aside: draft.aside, newestId, missed }
    : draft;
}

/** The platform throws away what nobody has used: it would be missing in what is sent. */
const UPLOAD_LASTS_MS = 24 * 3_600_000;

export const isOutdated = ({ isUploaded, uploadedAt = 0 }: ComposerAttachment) =>
  isUploaded && Date.now() - uploadedAt > UPLOAD_LASTS_MS;

/** The member is told, and may try it again. */
export const failUpload = (file: ComposerAttachment): ComposerAttachment => ({
  ...file,
  isUploading: true,
  isUploaded: false,
  hasFailed: true,
});

/** Uploads that were running ended with the app. */
const endUploads = ({ text = '', files = [], ...written }: Partial<Written>): Written => ({
  ...written,
  text,
  files: files.map((file) => (file.isUploaded && !isOutdated(file) ? file : failUpload(file))),
});

/** Hears of each change to a draft. Gives the way to stop. */
export function followDraft(place: string, listener: Listener): () => void {
  const all = listeners.get(place) ?? new Set();
  listeners.set(place, all.add(listener));
  return () => void all.delete(listener);
}

/** A part of a place's draft; `undefined` until the copy of the last run has been read. */
export function useDraft<T>(place: string, select: (draft: Draft) => T): T | undefined {
  useEffect(() => {
    // A place that was gone may be back, as after being let into a space again.
    heirs.delete(place);
    void readDraft(place);
  }, [place]);
  return useSyncExternalStore(
    (listener) => followDraft(place, listener),
    () => {
      const draft = drafts.get(place);
      return draft && select(draft);
    },
  );
}
