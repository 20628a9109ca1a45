import { listPlaces } from './listPlaces';
import { isOfThisRun } from './outbox';
import type { Outgoing } from './records';
import { changeOutgoing, getDraft, readDraft } from './store';

/**
 * Gives what the last run has sent and nobody has answered, wherever that was written, once: it waits
 * there until the place is opened, which may take days. Who had put the phone away hasn't seen the alert.
 */
export async function takeLeftSendings(): Promise<Outgoing[]> {
  const places = await listPlaces();
  await Promise.all(places.map(readDraft));
  const left = places
    .flatMap((place) => getDraft(place)?.outbox ?? [])
    .filter((one) => !one.isTold && !isOfThisRun(one));
  left.forEach((one) => changeOutgoing(one, { isTold: true }));
  return left;
}
