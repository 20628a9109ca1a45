import { fetchRequest } from './fetchRequest';
import { hasRecords, type IsAnswer } from './isAnswer';

/**
 * Looks whether the platform has something. Silent: of an outage the member has heard already. What
 * speaks in the platform's place must not pass for "no", so each look says what it wants.
 */
export const ask = <T>(url: string, isAnswer: IsAnswer<T>) =>
  fetchRequest<T>(url, { isSilent: true, isAnswer }, true);

/**
 * The first record on a page of a list for which `isMeant`, which may ask the platform, is true. Fails
 * without an address, as of the list of a member who isn't known: that is no "no" either.
 */
export async function findInList<T>(
  url: string | undefined,
  isMeant: (record: T) => unknown,
): Promise<T | undefined> {
  if (!url) throw new Error('No list to look in');
  const { records } = await ask<{ records: T[] }>(url, hasRecords);
  for (const record of records) if (await isMeant(record)) return record;
  return undefined;
}
