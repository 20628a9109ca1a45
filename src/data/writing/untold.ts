import AsyncStorage from '@react-native-async-storage/async-storage';

import { inFront } from './outgoing';
import { getDraftKey } from './places';
import type { Outgoing } from './records';
import { changeOutgoing, getDraft, readDraft } from './store';
import { getStripTexts } from './written';

export const noteTold = (texts: Outgoing[], isTold = true) =>
  texts.forEach((one) => changeOutgoing(one, { isTold }));

/**
 * What has failed, wherever it was written, and the member hasn't heard of. It waits there until the
 * place is opened, which may take days. Whoever has some of it in sight comes to the rest later.
 */
export async function findUntold(): Promise<Outgoing[]> {
  const start = getDraftKey('');
  const keys = await AsyncStorage.getAllKeys();
  const places = keys.filter((key) => key.startsWith(start)).map((key) => key.slice(start.length));
  await Promise.all(places.map(readDraft));
  const { place = '', commentId } = inFront.current ?? {};
  const inSight = getStripTexts(getDraft(place)?.outbox, commentId);
  noteTold(inSight);
  if (inSight.length > 0) return [];
  return places
    .flatMap((name) => getDraft(name)?.outbox ?? [])
    .filter(({ state, isTold }) => state === 'unsent' && !isTold);
}
