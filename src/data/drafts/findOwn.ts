import type { Stored } from '@/api/lostAnswer';

import type { Outgoing } from './records';
import type { FindSent } from './sending';

/** By the platform's records, the texts that they are: one record is one text, also of equal ones. */
const owners = new Map<string, string>();

const nameOf = ({ place }: Outgoing, { id, created_at }: Stored) => `${place} ${id} ${created_at}`;

export const isTaken = (outgoing: Outgoing, record: Stored) =>
  (owners.get(nameOf(outgoing, record)) ?? outgoing.key) !== outgoing.key;

export const take = (outgoing: Outgoing, record: Stored) =>
  void owners.set(nameOf(outgoing, record), outgoing.key);

/** Equal texts may be looked for at the same time: the second one looks again, for another record. */
export async function findOwn<T extends Stored>(
  outgoing: Outgoing,
  find: FindSent<T>,
  former?: T,
): Promise<T | undefined> {
  const found = await find(outgoing);
  // Two edits of a message may well find the same one.
  if (found && found.id !== former?.id && isTaken(outgoing, found)) {
    return findOwn(outgoing, find, found);
  }
  if (found) take(outgoing, found);
  return found;
}
