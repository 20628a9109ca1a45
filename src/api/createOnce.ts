import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { fetchRequest } from './fetchRequest';
import { asList } from './query/asList';
import { RefusedError } from './RefusedError';
import { forgetUnanswered, getUnansweredSince, noteUnanswered } from './unanswered';
import { UnansweredError } from './UnansweredError';
import { UnavailableError } from './UnavailableError';

type Stored = { id: number; created_at?: string | null };

/**
 * Whether a record can be the one that was sent: neither older nor given by another call. Rooms don't
 * tell their age: an empty one is as good as a new one.
 */
type IsNew = (record: Stored) => boolean;

/** `isRepeated` when the member has tried before: the record may be older than this call. */
export type Find<T> = (isNew: IsNew, isRepeated: boolean) => Promise<T | undefined>;

type Creation<T> = {
  url: string;
  body: string;
  /** Names where the record goes when the address doesn't tell enough. */
  place?: string;
  /** Takes the record out of an answer that wraps it. */
  unwrap?: (answer: never) => T | null | undefined;
};

/** On a dead line the member shall have the text back soon. */
const LOOK_FOR_MS = 5000;

/** The clocks of the phone and of the platform may differ. */
const CLOCK_DIFFERENCE_MS = 10 * 60_000;

/** The records that calls of this function gave. */
const given = new Set<string>();
const nameOf = ({ id, created_at }: Stored) => `${id} ${created_at}`;

/**
 * Posts what must not be stored twice. A line that fails may have done so after the platform had
 * stored it: before this fails, `find` looks for the record there, so that nobody sends it again. On
 * a line that stays dead nobody can look, nor when the app ends; then the next try begins with it,
 * if it follows soon.
 */
export async function createOnce<T extends Stored>(
  creation: Creation<T>,
  find: Find<T>,
): Promise<T> {
  const { place = creation.url } = creation;
  const formerTry = await getUnansweredSince(place);
  const firstTry = formerTry ?? Date.now();
  const isNew: IsNew = (record) =>
    !record.created_at ||
    (Date.parse(record.created_at) > firstTry - CLOCK_DIFFERENCE_MS && !given.has(nameOf(record)));

  const former = formerTry && (await findFormer(() => find(isNew, true)));
  if (!formerTry) noteUnanswered(place, firstTry);
  const record =
    former ||
    (await post(creation).catch(async (error: unknown) => {
      if (error instanceof RefusedError || error instanceof UnavailableError) {
        if (!formerTry) void forgetUnanswered(place);
        throw error;
      }
      let stored: T | undefined;
      const search = find(isNew, false).then((found) => {
        stored = found;
      });
      await settleWithin(LOOK_FOR_MS, search);
      if (stored) return stored;
      // Another text may have got through to the same place meanwhile; this one may still be on its way.
      noteUnanswered(place, firstTry);
      throw error;
    }));
  given.add(nameOf(record));
  void forgetUnanswered(place);
  return record;
}

/** Fails only on a line that is still dead, on which the record would not get through either. */
const findFormer = <T>(find: () => Promise<T | undefined>) =>
  find().catch((error: unknown) => {
    if (error instanceof UnansweredError) throw error;
    return undefined;
  });

async function post<T extends Stored>({ url, body, unwrap }: Creation<T>) {
  const answer = await fetchRequest<never>(url, { method: 'POST', body }, true);
  const record: Partial<T> | null | undefined = unwrap ? unwrap(answer) : answer;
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
