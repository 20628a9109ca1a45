import AsyncStorage from '@react-native-async-storage/async-storage';
import { focusManager } from '@tanstack/react-query';

import { inFront } from './outgoing';
import { getDraftKey } from './places';
import type { Outgoing } from './records';
import { changeOutgoing, getDraft, readDraft } from './store';

/**
 * Gives what wasn't sent and is out of sight, wherever it was written, once: it waits there until the
 * place is opened, which may take days.
 */
export async function takeUntold(): Promise<Outgoing[]> {
  const start = getDraftKey('');
  const keys = await AsyncStorage.getAllKeys();
  const places = keys.filter((key) => key.startsWith(start)).map((key) => key.slice(start.length));
  await Promise.all(places.map(readDraft));
  const untold = places
    .filter((place) => place !== inFront.current?.place)
    .flatMap((place) => getDraft(place)?.outbox ?? [])
    .filter(({ state, isTold }) => state === 'unsent' && !isTold);
  // Who has put the phone away hasn't seen the notice.
  untold.forEach((one) => changeOutgoing(one, { isTold: focusManager.isFocused() }));
  return untold;
}
