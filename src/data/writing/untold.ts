import AsyncStorage from '@react-native-async-storage/async-storage';

import { inFront } from './outgoing';
import { getDraftKey } from './places';
import type { Outgoing } from './records';
import { changeOutgoing, getDraft, readDraft } from './store';

/** In this run. Each try makes a new entry, so what fails again is told again. */
const told = new WeakSet<Outgoing>();

export function noteTold(texts: Outgoing[] = []) {
  for (const one of texts) {
    if (one.choices || one.post) changeOutgoing(one, { isTold: one.state === 'unsent' });
    else told.add(one);
  }
}

/**
 * What wasn't sent, wherever it was written, and the member hasn't heard of. It waits there until the
 * place is opened, which may take days. Whoever is at the place sees it.
 */
export async function findUntold(): Promise<Outgoing[]> {
  const start = getDraftKey('');
  const keys = await AsyncStorage.getAllKeys();
  const places = keys.filter((key) => key.startsWith(start)).map((key) => key.slice(start.length));
  await Promise.all(places.map(readDraft));
  noteTold(inFront.current && getDraft(inFront.current.place)?.outbox);
  return places
    .flatMap((place) => getDraft(place)?.outbox ?? [])
    .filter((one) => one.state === 'unsent' && !one.isTold && !told.has(one));
}
