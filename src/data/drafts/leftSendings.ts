import { listPlaces } from './listPlaces';
import type { Outgoing } from './records';
import { getLeft, getMissed } from './sending';
import { changeDraft, readDraft } from './store';

/**
 * Gives what was on its way when the app ended, wherever that was written, once: it waits there until
 * the place is opened, which may take days. So does what came back while the member was elsewhere;
 * who had put the phone away hasn't seen the alert.
 */
export async function takeLeftSendings(): Promise<Outgoing[]> {
  const sendings: Outgoing[] = [];
  for (const place of await listPlaces()) {
    await readDraft(place);
    const left = getLeft(place).filter(({ isTold }) => !isTold);
    const missed = getMissed(place);
    if (left.length + missed.length === 0) continue;
    sendings.push(...missed, ...left);
    const note = (one: Outgoing) => (left.includes(one) ? { ...one, isTold: true } : one);
    changeDraft(place, (draft) => ({
      ...draft,
      sent: draft.sent.map(note),
      missed: draft.missed?.filter((one) => !missed.includes(one)),
    }));
  }
  return sendings;
}
