import AsyncStorage from '@react-native-async-storage/async-storage';

import { isOfThisRun } from './outgoing';
import { getDraftKey } from './places';
import type { Outgoing } from './records';
import { changeOutgoing, getDraft, readDraft } from './store';

/**
 * Gives what the last run has sent and nobody has answered, wherever that was written, once: it waits
 * there until the place is opened, which may take days. Who had put the phone away hasn't seen the alert.
 */
export async function takeLeftSendings(): Promise<Outgoing[]> {
  const start = getDraftKey('');
  const keys = await AsyncStorage.getAllKeys();
  const places = keys.filter((key) => key.startsWith(start)).map((key) => key.slice(start.length));
  await Promise.all(places.map(readDraft));
  const left = places
    .flatMap((place) => getDraft(place)?.outbox ?? [])
    .filter((one) => !one.isTold && !isOfThisRun(one));
  left.forEach((one) => changeOutgoing(one, { isTold: true }));
  return left;
}
