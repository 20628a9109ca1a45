import { hasArrivedWith, lookFirst, postOnce, type Stored } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';

import { leaveOut } from './afterSending';
import { findOwn, isTaken, take } from './findOwn';
import type { Draft, Outgoing, Written } from './records';
import type { FindSent } from './sending';
import { changeDraft, isEmpty } from './store';

type Request = { url: string; body: string };

/**
 * Posts words so that the platform stores them once (idempotent). What an earlier try has brought
 * there after all is left out: `find` looks for it first.
 */
export async function sendOnce<T extends Stored>(
  outgoing: Outgoing,
  getRequest: (rest: Written) => Request,
  find: FindSent<T>,
): Promise<T> {
  let rest: Written = outgoing;
  let arrived: T | undefined;
  for (const former of outgoing.tries ?? []) {
    const others = leaveOut(rest, former);
    const found = others && (await lookFirst(() => findOwn(former, find)));
    if (found) [rest, arrived] = [others, found];
  }
  if (arrived && isEmpty(rest)) return arrived;
  const { text, files } = rest;
  // It may have waited for others, or for the phone to wake up.
  const since = getPlatformTime();
  // Only this is on its way, and comes back if it fails.
  changeDraft(outgoing.place, noteSending(outgoing.key, { ...(arrived && rest), since }));
  const record = await postOnce(getRequest(rest), () =>
    findOwn({ ...outgoing, text, files, since }, find),
  );
  take(outgoing, record);
  return record;
}

const noteSending =
  (key: string, changes: Partial<Outgoing>) =>
  (draft: Draft): Draft => ({
    ...draft,
    sent: draft.sent.map((one) => (one.key === key ? { ...one, ...changes } : one)),
  });

/** Whether a record came to the platform when the words had been sent. Only then can it be these. */
export const isNewer = (outgoing: Outgoing, record: Stored) =>
  record.id > (outgoing.after ?? 0) &&
  !outgoing.others?.includes(record.id) &&
  hasArrivedWith(outgoing.since, record) &&
  !isTaken(outgoing, record);
