import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { fetchRequest } from './fetchRequest';
import { asList } from './query/asList';
import { RefusedError } from './RefusedError';
import { UnavailableError } from './UnavailableError';

type Stored = { id: number; created_at?: string | null };

/**
 * Whether a record can be the one that was sent: neither older nor given by another call. Rooms don't
 * tell their age: an empty one is as good as a new one.
 */
type IsNew = (record: Stored) => boolean;

/** On a dead line the member shall have the text back soon. */
const LOOK_FOR_MS = 5000;

/** The clocks of the phone and of the platform may differ. */
const CLOCK_DIFFERENCE_MS = 10 * 60_000;

/** The records that calls of this function gave. */
const given = new Set<string>();
const nameOf = ({ id, created_at }: Stored) => `${id} ${created_at}`;

/**
 * Sends what must not be stored twice. A line that fails may have done so after the platform had
 * stored it: before this fails, `find` looks for the record there, so that nobody sends it again.
 */
export async function createOnce<T extends Stored>(
  send: () => Promise<Partial<T> | null | undefined>,
  find: (isNew: IsNew) => Promise<T | undefined>,
): Promise<T> {
  const earliest = Date.now() - CLOCK_DIFFERENCE_MS;
  const isNew: IsNew = (record) =>
    !record.created_at || (Date.parse(record.created_at) > earliest && !given.has(nameOf(record)));

  const record = await sendForRecord<T>(send).catch(async (error: unknown) => {
    if (error instanceof RefusedError || error instanceof UnavailableError) throw error;
    let stored: T | undefined;
    const search = find(isNew).then((found) => {
      stored = found;
    });
    await settleWithin(LOOK_FOR_MS, search);
    if (!stored) throw error;
    return stored;
  });
  given.add(nameOf(record));
  return record;
}

async function sendForRecord<T extends Stored>(send: () => Promise<Partial<T> | null | undefined>) {
  const record = await send();
  if (!record?.id) throw new Error(t('errors.requestFailed'));
  return record as T;
}

/** Finds the record in a list that begins with the newest ones. */
export const inList =
  <T extends Stored>(url: string, isMeant: (record: T) => unknown) =>
  async (isNew: IsNew) => {
    const page = await ask<{ records?: T[] }>(url);
    return asList(page.records).find((record) => isNew(record) && isMeant(record));
  };

/** Asks for `find`; of an outage the member has heard already. */
export const ask = <T>(url: string) => fetchRequest<T>(url, { isSilent: true }, true);
