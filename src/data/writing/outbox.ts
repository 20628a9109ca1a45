/** What becomes of a text from "Send" on, and what the strip above the field does with it. */

import { LOOK_FOR_MS, lookFirst } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { discardCopies } from '@/data/uploads/discardCopies';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { endEdit, replace } from './changes';
import { startTry, toOutgoing } from './outgoing';
import type { Draft, Outgoing, Written } from './records';
import type { FindSent } from './sendOnce';
import { canBeSent, changeDraft, endUploads, getDraft, readDraft } from './store';
import { getShown, isEmpty, isFreeFor, isUntouched } from './written';

/** Brings a text to the platform, or fails. */
export type Submit = (outgoing: Outgoing) => Promise<unknown>;

type Target = {
  /** The place in whose outbox it waits; its own one, unless it shall be seen there, too. */
  outboxPlace?: string;
  /** Whom it answers when nothing else is said. */
  answers?: Written['answers'];
};

/** "Send": takes what the field shows, whole. A second call finds nothing to send. */
export async function sendDraft(
  place: string,
  submit: Submit,
  { outboxPlace = place, answers }: Target = {},
) {
  const draft = getDraft(place);
  const written = draft && getShown(draft);
  if (!written || isEmpty(written)) return;
  if (isUntouched(written)) return changeDraft(place, endEdit);
  if (!written.files.every(canBeSent)) return changeDraft(place, endUploads);
  const outgoing = toOutgoing(outboxPlace, { ...written, answers: written.answers ?? answers });
  changeDraft(outboxPlace, (held) => ({ ...held, outbox: [...held.outbox, outgoing] }));
  changeDraft(place, (held) => (held.edit ? endEdit(held) : replace(held)));
  await deliver(outgoing, submit);
}

/** One try, from its beginning to its end. */
async function deliver(outgoing: Outgoing, submit: Submit, state?: Outgoing['state']) {
  const fail = startTry(outgoing, state);
  try {
    await submit(outgoing);
    changeDraft(outgoing.place, remove(outgoing));
    discardCopies(outgoing.files);
  } catch (error) {
    fail(error);
  }
}

/** An old upload may be gone by now: the field offers to upload it again. */
export const canTryAgain = ({ isTargetGone, files }: Outgoing) =>
  !isTargetGone && files.every(canBeSent);

/** "Try again" sends the one text below which it stands. */
export async function tryAgain({ place, key }: Outgoing, submit: Submit) {
  const one = findUnsent(place, key);
  if (one && canTryAgain(one)) await deliver(one, submit, 'retrying');
}

const findUnsent = (place: string, key: string) =>
  getDraft(place)?.outbox.find((one) => one.key === key && one.state === 'unsent');

/**
 * Whether a text that nobody has answered has arrived all the same; then it is no more unsent. Gives
 * nothing when nobody can tell.
 */
export async function hasArrived(one: Outgoing, find: FindSent): Promise<boolean | undefined> {
  if (!one.since) return false;
  let arrived: boolean | undefined;
  const look = async () => {
    arrived = Boolean(await lookFirst(() => find(one)));
  };
  await settleWithin(LOOK_FOR_MS, look());
  // Who tries it again meanwhile looks first, too.
  if (arrived && findUnsent(one.place, one.key)) {
    changeDraft(one.place, remove(one));
    showToast(t('errors.hasArrived'));
    // It stands there from now on.
    apiClient.refreshInSight();
  }
  return arrived;
}

/** When a place is opened, and with each new record there. */
export async function lookForUnsent(place: string, find: FindSent) {
  await readDraft(place);
  const unsent = getDraft(place)?.outbox.filter(({ state }) => state === 'unsent') ?? [];
  for (const one of unsent) await hasArrived(one, find);
}

/** "Edit": moves what wasn't sent into the field of a place, if that is free. */
export function takeBack(outgoing: Outgoing, place: string) {
  const draft = getDraft(place);
  // It may have been tried again meanwhile.
  const isThere = findUnsent(outgoing.place, outgoing.key);
  if (!isThere || !draft || !isFreeFor(outgoing, draft)) return;
  const { text, files, edits, isTargetGone } = outgoing;
  const written = { text, files, edits, answers: isTargetGone ? undefined : outgoing.answers };
  changeDraft(place, (held) =>
    edits ? { ...held, edit: written } : replace(held, endUploads(written)),
  );
  changeDraft(outgoing.place, remove(outgoing));
}

/** "Delete", and once it has arrived. A message's earlier texts go, too: sent later, they would undo it. */
export const remove =
  ({ key, edits }: Outgoing) =>
  (draft: Draft): Draft => {
    const index = draft.outbox.findIndex((one) => one.key === key);
    const isOver = (one: Outgoing, at: number) =>
      at < index && edits !== undefined && one.edits?.message.id === edits.message.id;
    return {
      ...draft,
      outbox: draft.outbox.filter((one, at) => at !== index && !isOver(one, at)),
    };
  };
