import { isUncertain, LOOK_FOR_MS } from '@/api/createOnce';
import { getPlatformTime } from '@/api/platformClock';
import { NotFoundError } from '@/api/RefusedError';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { giveBack, isFree, leaveOut, letIn } from './changes';
import type { Draft, Outgoing } from './records';
import { changeDraft, getDraft, NOTHING } from './store';

type Stored = { id: number | string };

/** Gives the stored form of what was sent, if the platform has it. */
export type FindSent<T extends Stored = Stored> = (outgoing: Outgoing) => Promise<T | undefined>;

let lastKey = Date.now();

/** What this run has sent. All else that a draft names as sent was left by the last one. */
const ownKeys = new Set<string>();

/** Moves what is written, whole, from the field to what is on its way. */
function takeOut(place: string, after: number | undefined): Outgoing | undefined {
  const draft = getDraft(place);
  if (!draft || isFree(draft)) return undefined;
  const { sent, aside, cameBack: _cameBack, ...written } = draft;
  const outgoing = { ...written, place, key: String(++lastKey), since: getPlatformTime(), after };
  ownKeys.add(outgoing.key);
  changeDraft(place, () => letIn({ ...NOTHING, aside, sent: [...sent, outgoing] }));
  return outgoing;
}

const drop = (draft: Draft, key: string): Draft => ({
  ...draft,
  sent: draft.sent.filter((outgoing) => outgoing.key !== key),
});

/** Gives words back that may have arrived all the same: the next try looks for them first. */
const giveBackInDoubt = (draft: Draft, { tries = [], ...outgoing }: Outgoing) =>
  giveBack({ ...outgoing, tries: [...tries, outgoing] })(drop(draft, outgoing.key));

/**
 * Sends what is written at a place. It stays in the place's record until the platform has answered,
 * and comes back when it was refused, or when nobody knows. A second call finds nothing to send.
 * `newestId` is the newest record that the member sees there.
 */
export async function sendDraft(
  place: string,
  send: (outgoing: Outgoing) => Promise<Partial<Stored> | null | undefined>,
  newestId?: number,
) {
  const outgoing = takeOut(place, newestId);
  if (!outgoing) return;
  const { key, edits } = outgoing;
  try {
    const answer = await send(outgoing);
    const id = Number(answer?.id ?? 0);
    // Equal words that are on their way behind these are others.
    const isBehind = ({ after = 0 }: Outgoing) => after < id;
    changeDraft(place, (draft) => ({
      ...draft,
      sent: drop(draft, key).sent.map((one) => (isBehind(one) ? { ...one, after: id } : one)),
    }));
  } catch (error) {
    // What was to replace a message that is gone may still be said as a new one.
    const returned =
      edits && error instanceof NotFoundError ? { ...outgoing, edits: undefined } : outgoing;
    changeDraft(place, (draft) =>
      isUncertain(error) ? giveBackInDoubt(draft, returned) : giveBack(returned)(drop(draft, key)),
    );
  }
}

/**
 * Takes back what was on its way when the app ended, unless the platform has it. A look that takes
 * long doesn't keep the words from the member.
 */
export async function takeBackLastRun(place: string, find: FindSent) {
  const left = getDraft(place)?.sent.filter(({ key }) => !ownKeys.has(key)) ?? [];
  if (left.length === 0) return;
  left.forEach(({ key }) => ownKeys.add(key));
  const found: unknown[] = [];
  const search = Promise.allSettled(
    left.map(async (outgoing, index) => {
      found[index] = (await find(outgoing))?.id;
    }),
  );
  await settleWithin(LOOK_FOR_MS, search);
  // One stored text stands for one that was sent.
  const hasArrived = (_outgoing: Outgoing, index: number) =>
    Boolean(found[index]) && found.indexOf(found[index]) === index;
  const lost = left.filter((outgoing, index) => !hasArrived(outgoing, index));
  changeDraft(place, (draft) =>
    lost.reduce(
      giveBackInDoubt,
      left.reduce((held, { key }) => drop(held, key), draft),
    ),
  );
  if (lost.length === 0) return;
  showToast(t('errors.noAnswer'));
  await search;
  for (const late of left.filter(hasArrived)) {
    if (lost.includes(late))
      changeDraft(place, (draft) => ({ ...draft, ...leaveOut(draft, late) }));
  }
}
