import { isUncertain, LOOK_FOR_MS, type Stored } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { NotFoundError } from '@/api/RefusedError';
import { discardCopies } from '@/data/uploads/discardCopies';
import type { ComposerAttachment } from '@/data/uploads/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { giveBack, removeArrived } from './afterSending';
import { endFormerEdits, getWritten, isFree, letIn, reopen, replace } from './changes';
import { findOwn } from './findOwn';
import type { Draft, Outgoing, Written } from './records';
import { changeDraft, failUpload, getDraft, isOutdated, NOTHING } from './store';

/** Gives the stored form of what was sent, if the platform has it. */
export type FindSent<T extends Stored = Stored> = (outgoing: Outgoing) => Promise<T | undefined>;

const START = Date.now();
let lastKey = START;

/** What this run has sent. All else that a draft names as sent was left by the last one. */
const ownKeys = new Set<string>();

type SendOptions = {
  /** The newest record that the member sees there. */
  shownId?: number;
  /** One that was left as it is may be sent, too. */
  isForm?: boolean;
};

/** Moves what is written, whole, from the field to what is on its way. */
function takeOut(place: string, { shownId = 0, isForm }: SendOptions): Outgoing | undefined {
  const draft = getDraft(place);
  if (!draft || (isFree(draft) && !isForm)) return undefined;
  if (draft.files.some(isOutdated)) {
    const check = (file: ComposerAttachment) => (isOutdated(file) ? failUpload(file) : file);
    changeDraft(place, (held) => ({ ...held, files: held.files.map(check) }));
    return undefined;
  }
  const outgoing = {
    ...getWritten(draft),
    place,
    key: String(++lastKey),
    since: getPlatformTime(),
    after: Math.max(shownId, draft.newestId ?? 0),
  };
  ownKeys.add(outgoing.key);
  changeDraft(place, (held) => {
    const others = endFormerEdits(held, outgoing);
    return replace({ ...others, sent: [...others.sent, outgoing] }, NOTHING);
  });
  // What waits does so until it is asked for: the member may be typing the next text already.
  return outgoing;
}

const drop = (draft: Draft, key: string): Draft => ({
  ...draft,
  sent: draft.sent.filter((outgoing) => outgoing.key !== key),
});

/** Equal words that are still in doubt have another record. */
function noteArrival(draft: Draft, key: string, id = 0): Draft {
  const note = (one: Outgoing): Outgoing => ({ ...one, others: [...(one.others ?? []), id] });
  const noteTries = <T extends Written>(written: T): T => ({
    ...written,
    tries: written.tries?.map(note),
  });
  return {
    ...noteTries(draft),
    newestId: Math.max(draft.newestId ?? 0, id),
    sent: drop(draft, key).sent.map(note).map(noteTries),
    aside: draft.aside.map(noteTries),
  };
}

function takeBack(draft: Draft, outgoing: Outgoing, isInDoubt = true): Draft {
  const { place: _place, key, since: _since, after: _after, others: _others, ...rest } = outgoing;
  const { isTold: _isTold, tries = [], ...written } = rest;
  // What may have arrived all the same is looked for before the next try.
  const open = isInDoubt ? [...tries, { ...outgoing, tries: undefined }] : tries;
  return giveBack({ ...written, tries: open })(drop(draft, key));
}

const withoutTarget = ({ edits: _edits, answers, ...outgoing }: Outgoing): Outgoing => ({
  ...outgoing,
  answers: answers && { greetedSgid: answers.greetedSgid },
});

/**
 * Sends what is written at a place. It stays in the place's record until the platform has answered,
 * and comes back when it was refused, or when nobody knows. A second call finds nothing to send.
 */
export async function sendDraft(
  place: string,
  send: (outgoing: Outgoing) => Promise<Partial<Stored> | null | undefined>,
  options: SendOptions = {},
) {
  const outgoing = takeOut(place, options);
  if (!outgoing) return;
  const { key } = outgoing;
  try {
    const answer = await send(outgoing);
    changeDraft(place, (draft) => noteArrival(draft, key, answer?.id));
    discardCopies([...outgoing.files, ...(outgoing.post?.arrangement?.images ?? [])]);
  } catch (error) {
    changeDraft(place, (draft) => {
      const left = draft.sent.find((one) => one.key === key);
      if (!left) return draft;
      // What was to replace or answer something that is gone may still be said by itself.
      const returned = error instanceof NotFoundError ? withoutTarget(left) : left;
      const missed = [...(draft.missed ?? []), left];
      return { ...takeBack(draft, returned, isUncertain(error)), missed };
    });
  }
}

/** Whether something leaves a place just now, also when its screen was closed and opened meanwhile. */
export const isSending = ({ sent }: Draft) => sent.some(({ key }) => Number(key) > START);

/** What was on its way from a place when the app ended, and hasn't been taken back yet. */
export const getLeft = (place: string) =>
  getDraft(place)?.sent.filter(({ key }) => !ownKeys.has(key)) ?? [];

/** What the last run had back from there, and the member hasn't seen since. */
export const getMissed = (place: string) =>
  getDraft(place)?.missed?.filter(({ key }) => !ownKeys.has(key)) ?? [];

/**
 * Takes back what was on its way when the app ended, unless the platform has it. A look that takes
 * long doesn't keep the words from the member.
 */
export async function takeBackLastRun(place: string, find: FindSent) {
  const left = getLeft(place);
  if (left.length === 0) return;
  left.forEach(({ key }) => ownKeys.add(key));
  /** The ids of the records by the keys of what was sent. */
  const arrived = new Map<string, number>();
  const search = Promise.allSettled(
    left.map(async (outgoing) => {
      const record = await findOwn(outgoing, find);
      if (record) arrived.set(outgoing.key, record.id);
    }),
  );
  await settleWithin(LOOK_FOR_MS, search);
  const lost = left.filter(({ key }) => !arrived.has(key));
  changeDraft(place, (draft) => {
    const noted = [...arrived].reduce((held, [key, id]) => noteArrival(held, key, id), draft);
    const isLost = ({ key }: Outgoing) => lost.some((one) => one.key === key);
    const back = noted.sent.filter(isLost).reduce((held, one) => takeBack(held, one), noted);
    // The next message would be written into an old one.
    return back.edits && !noted.edits ? reopen(back) : back;
  });
  const isFeared = left.some(({ key, isTold }) => isTold && arrived.has(key));
  if (isFeared) showToast(t('errors.hasArrived'));
  if (lost.length === 0) return;
  showToast(t('errors.noAnswer'));
  await search;
  const late = lost.filter(({ key }) => arrived.has(key));
  // Whoever has changed the words meanwhile would send them beside the first ones.
  if (late.length > 0) showToast(t('errors.hasArrived'));
  for (const one of late) changeDraft(place, (draft) => removeArrived(draft, one));
}

const getTries = (draft?: Draft) =>
  draft
    ? [draft, ...draft.aside.filter(({ edits }) => edits)].flatMap(({ tries = [] }) => tries)
    : [];

/**
 * Words that came back in doubt leave the field once the platform is seen to have them. Left there,
 * the same words meant anew would pass for them, and an edit would take the next message.
 */
export async function endDoubts(place: string, find: FindSent) {
  for (const one of getTries(getDraft(place))) {
    const record = await findOwn(one, find).catch(() => undefined);
    const draft = getDraft(place);
    if (!record || !draft || !getTries(draft).some(({ key }) => key === one.key)) continue;
    const rest = removeArrived(draft, one);
    // Changed words stay in doubt: changed back, they must not be sent again.
    if (rest === draft) continue;
    changeDraft(place, () => letIn(noteArrival(rest, one.key, record.id)));
    showToast(t('errors.hasArrived'));
  }
}
