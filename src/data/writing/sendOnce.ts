import { hasArrivedWith, lookFirst, postOnce, type Stored } from '@/api/lostAnswer';
import { getPlatformTime } from '@/api/platformClock';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { Outgoing } from './records';
import { changeDraft, changeOutgoing, getDraft } from './store';

/** Gives the stored form of exactly this text, if the platform has it. */
export type FindSent<T extends Stored = Stored> = (outgoing: Outgoing) => Promise<T | undefined>;

type Request = { url: string; body: string };

/** Posts a text so that the platform stores it once (idempotent): an earlier try may have arrived. */
export async function sendOnce<T extends Stored>(
  outgoing: Outgoing,
  request: Request,
  find: FindSent<T>,
): Promise<T> {
  const former = outgoing.tries?.slice(0, -1) ?? [];
  const arrived =
    former.length > 0 && (await lookFirst(() => findOwn({ ...outgoing, tries: former }, find)));
  if (arrived) {
    showToast(t('errors.hasArrived'));
    return arrived;
  }
  // It may have waited for others, or for the phone to wake up.
  const tries = [...former, getPlatformTime() ?? 0];
  changeOutgoing(outgoing, { tries });
  return postOnce<T>(request, () => findOwn({ ...outgoing, tries }, find));
}

const isOfAnother = ({ place, key }: Outgoing, { id }: Stored) =>
  (getDraft(place)?.owners?.[id] ?? key) !== key;

/** One record is one text, also of equal ones. */
function claim(outgoing: Outgoing, record: Stored) {
  if (isOfAnother(outgoing, record)) return false;
  changeDraft(outgoing.place, (draft) => ({
    ...draft,
    owners: { ...draft.owners, [record.id]: outgoing.key },
  }));
  return true;
}

/** Equal texts may be looked for at the same time: the second one looks again, for another record. */
export async function findOwn<T extends Stored>(
  outgoing: Outgoing,
  find: FindSent<T>,
): Promise<T | undefined> {
  const found = await find(outgoing);
  // Two edits of a message may well find the same one.
  if (!found || outgoing.edits || claim(outgoing, found)) return found;
  const another = await find(outgoing);
  return another && claim(outgoing, another) ? another : undefined;
}

/** Whether a record came to the platform when the text had been sent. Only then can it be this one. */
export const isNewer = (outgoing: Outgoing, record: Stored) =>
  record.id > (outgoing.after ?? 0) &&
  !isOfAnother(outgoing, record) &&
  Boolean(outgoing.tries?.some((since) => hasArrivedWith(since, record)));
