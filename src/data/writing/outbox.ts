import { focusManager } from '@tanstack/react-query';

import { isUncertain, LOOK_FOR_MS, type Stored } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { NotFoundError, RefusedError } from '@/api/RefusedError';
import { discardCopies } from '@/data/uploads/discardCopies';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { endEdit, isUntouched, replace } from './changes';
import type { Draft, Outgoing, Written } from './records';
import { type FindSent, findOwn } from './sendOnce';
import { canBeSent, changeDraft, changeOutgoing, endUploads, getDraft } from './store';
import { getShown, isEmpty, isFree } from './written';

/** Brings a text to the platform, and tells the member when that fails. */
export type Submit = (outgoing: Outgoing) => Promise<Partial<Stored> | null | undefined>;

const START = Date.now();
let lastKey = START;

export const isOfThisRun = ({ key }: Outgoing) => Number(key) > START;

/** Only what was written: a draft has the whole outbox of its place with it. */
export const toOutgoing = (
  place: string,
  { text, files, answers, edits, choices, post }: Written,
): Outgoing => ({
  text,
  files,
  answers,
  edits,
  choices,
  post,
  place,
  key: String(++lastKey),
  state: 'unsent',
});

export const startTry = (outgoing: Outgoing): Outgoing => ({
  ...outgoing,
  state: 'sending',
  tries: [...(outgoing.tries ?? []), getPlatformTime() ?? 0],
  isTold: false,
});

export const endTry = ({ tries }: Outgoing, error: unknown): Partial<Outgoing> => ({
  state: 'unsent',
  // What was refused hasn't arrived.
  ...(!isUncertain(error) && { tries: tries?.slice(0, -1) }),
  // By the request's alert, unless the phone was put away.
  isTold: focusManager.isFocused(),
});

/** "Send": takes what the field shows, whole. A second call finds nothing to send. */
export async function sendDraft(place: string, submit: Submit, shownId = 0) {
  const draft = getDraft(place);
  const written = draft && getShown(draft);
  if (!written || isEmpty(written)) return;
  if (isUntouched(written)) return changeDraft(place, endEdit);
  if (!written.files.every(canBeSent)) return changeDraft(place, endUploads);
  const after = Math.max(shownId, draft.newestId ?? 0);
  const outgoing = { ...toOutgoing(place, written), after };
  changeDraft(place, (held) => ({
    ...(held.edit ? { ...held, edit: undefined } : replace(held)),
    outbox: [...held.outbox, outgoing],
  }));
  await deliver(outgoing, submit);
}

/** Also "Try again". */
export async function deliver({ place, key }: Outgoing, submit: Submit) {
  const unsent = findUnsent(place, key);
  if (!unsent) return;
  const outgoing = startTry(unsent);
  changeOutgoing(outgoing, outgoing);
  try {
    const answer = await submit(outgoing);
    noteArrival(outgoing, answer?.id);
    discardCopies(outgoing.files);
  } catch (error) {
    const isTargetGone = error instanceof NotFoundError;
    changeOutgoing(outgoing, {
      ...endTry(outgoing, error),
      ...(isTargetGone && { isTargetGone, answers: undefined, edits: undefined }),
    });
  }
}

const findUnsent = (place: string, key: string) =>
  getDraft(place)?.outbox.find((one) => one.key === key && one.state === 'unsent');

/** "Delete". */
export const remove =
  (outgoing: Outgoing) =>
  (draft: Draft): Draft => ({
    ...draft,
    outbox: draft.outbox.filter(({ key }) => key !== outgoing.key),
  });

function noteArrival({ place, key, edits }: Outgoing, id = 0) {
  changeDraft(place, (draft) => {
    const index = draft.outbox.findIndex((one) => one.key === key);
    // Earlier texts of the same message are over, too: sent now, they would undo this one.
    const isOver = (one: Outgoing) => edits && one.edits?.message.id === edits.message.id;
    const outbox = draft.outbox.filter(
      (one, at) => one.key !== key && (at > index || !isOver(one)),
    );
    // One record is one text, also of equal ones.
    const owners = outbox.length > 0 ? { ...draft.owners, [id]: key } : undefined;
    return { ...draft, outbox, owners, newestId: Math.max(draft.newestId ?? 0, id) };
  });
}

/**
 * Whether a text that nobody has answered has arrived all the same; then it is no more unsent. Gives
 * nothing when nobody can tell.
 */
async function hasArrived(one: Outgoing, find: FindSent): Promise<boolean | undefined> {
  if (!one.tries?.length) return false;
  const isSame = ({ state, text }: Outgoing) => state === 'sending' && text === one.text;
  const findAlone: FindSent = async (outgoing) => {
    const record = await find(outgoing);
    // It may be that of the same words once more, whose answer is still to come.
    if (record && getDraft(one.place)?.outbox.some(isSame)) throw new Error('Too early to tell');
    return record;
  };
  try {
    const record = await findOwn(one, findAlone);
    // Who tries it again meanwhile looks first, too.
    if (record && findUnsent(one.place, one.key)) {
      noteArrival(one, record.id);
      showToast(t('errors.hasArrived'));
    }
    return Boolean(record);
  } catch (error) {
    // Who may not look, as after leaving a room, never will.
    return error instanceof RefusedError ? false : undefined;
  }
}

export async function lookForUnsent(place: string, find: FindSent) {
  const unsent = getDraft(place)?.outbox.filter(({ state }) => state === 'unsent') ?? [];
  for (const one of unsent) await hasArrived(one, find);
}

/** An edit stands in front of what is written. */
export const canTakeBack = (draft: Draft, { edits }: Outgoing) =>
  edits ? !draft.edit : isFree(draft);

/**
 * "Edit": moves what wasn't sent back into the field. As long as nobody knows whether it has arrived it
 * stays: changed, it would stand there beside the first one. Tells whether it has moved.
 */
export async function takeBack(outgoing: Outgoing, find: FindSent) {
  let arrived: boolean | undefined;
  const look = async () => {
    arrived = await hasArrived(outgoing, find);
  };
  await settleWithin(LOOK_FOR_MS, look());
  if (arrived === undefined) showToast(t('errors.noAnswer'));
  if (arrived !== false) return false;
  const { text, files, answers, edits } = outgoing;
  const written = { text, files, answers, edits };
  changeDraft(outgoing.place, (draft) => {
    // It may have been tried again meanwhile.
    if (!draft.outbox.includes(outgoing) || !canTakeBack(draft, outgoing)) return draft;
    const rest = remove(outgoing)(draft);
    return edits ? { ...rest, edit: written } : replace(rest, endUploads(written));
  });
  return true;
}
