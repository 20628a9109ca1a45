import { t } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { fetchRequest } from './fetchRequest';
import { hasRecords, type IsAnswer } from './isAnswer';
import { getPlatformTime } from './platformClock';
import { RefusedError } from './RefusedError';
import { getStorageData, setStorageData } from './storage';
import { tellOutage } from './tellOutage';
import { UnansweredError } from './UnansweredError';
import { UnavailableError } from './UnavailableError';

export type Stored = { id: number; created_at?: string | null };

/**
 * A phone may go on sending for a while after it has put the app to sleep. What the platform stores
 * later than this is somebody else's, or another one.
 */
const ARRIVES_WITHIN_MS = 30 * 60_000;

/** Whether a record came to the platform with a request that was sent then. */
export function hasArrivedWith(since: number | undefined, { created_at }: Stored) {
  const age = Date.parse(created_at ?? '') - (since ?? NaN);
  return age >= 0 && age < ARRIVES_WITHIN_MS;
}

type Creation<T> = {
  url: string;
  body: string;
  /** What tells the request from another, where several bodies ask for the same. */
  meaning?: string;
  /** Takes the record out of an answer that wraps it. */
  unwrap?: (answer: never) => T | null | undefined;
  /** The newest record that is known already, where records don't tell their age. */
  after?: number;
};

type Find<T> = () => Promise<T | undefined>;

/** On a dead line the member shall have the words back soon. */
export const LOOK_FOR_MS = 5000;

/**
 * Whether the platform may have done what it was asked for, although the request failed. An outage
 * may be a gateway's word about an answer that came too late.
 */
export const isUncertain = (error: unknown) => !(error instanceof RefusedError);

/**
 * A line that fails may have done so after the platform had stored what was sent: before the request
 * fails, `find` looks for it there.
 */
export async function unlessStored<T>(request: () => Promise<T>, find: Find<T>): Promise<T> {
  try {
    return await request();
  } catch (error) {
    let stored: T | undefined;
    const search = async () => {
      stored = await find();
    };
    const canLook = isUncertain(error) && !(error instanceof UnavailableError);
    if (canLook) await settleWithin(LOOK_FOR_MS, search());
    if (!stored) throw error;
    return stored;
  }
}

/** Posts what must not be stored twice. */
export const postOnce = <T extends Stored>({ url, body, unwrap }: Creation<T>, find: Find<T>) =>
  unlessStored(async () => {
    const answer = await fetchRequest<never>(url, { method: 'POST', body }, true);
    const record: Partial<T> | null | undefined = unwrap ? unwrap(answer) : answer;
    if (!record?.id) throw new Error(t('errors.requestFailed'));
    return record as T;
  }, find);

/** A list that is out of order keeps nobody from making something for longer. */
const GIVE_UP_LOOKING_MS = 60_000;

/** Since when the platform has answered the looks for something with errors. */
type Failing = { failingSince?: number };

/**
 * Fails while nobody can tell, as the record could be stored twice: the member hears so, and may try
 * again. Who may never look, as after leaving a room, goes on; with `failing` also who has tried for
 * long. What is written waits: it is safe where it stands, and would be there twice for all to see.
 */
export async function lookFirst<T>(find: Find<T>, failing?: Failing): Promise<T | undefined> {
  try {
    const found = await find();
    if (failing) failing.failingSince = undefined;
    return found;
  } catch (error) {
    if (error instanceof RefusedError) return undefined;
    if (error instanceof UnavailableError) {
      // Looking is silent, but here it stands for what the member has asked for.
      tellOutage();
      throw error;
    }
    if (error instanceof UnansweredError) throw error;
    if (failing) {
      failing.failingSince ??= Date.now();
      if (Date.now() - failing.failingSince > GIVE_UP_LOOKING_MS) return undefined;
    }
    throw new UnansweredError(t('errors.requestFailed'));
  }
}

/** A request that nobody has answered, and since when its record may be stored. */
type Unanswered = Failing & { since?: number; after?: number };

const UNANSWERED_KEY = 'unanswered-requests';

/** By then the same tap means something new, such as next week's live of the same name. */
const FORGOTTEN_AFTER_MS = 24 * 3_600_000;

/** The device keeps a copy: the app may end before the answer comes. */
const unanswered = new Map<string, Unanswered>();
let lastRun: Promise<void> | undefined;

const readLastRun = () =>
  (lastRun ??= getStorageData<[string, Unanswered][]>(UNANSWERED_KEY).then(
    (left) =>
      left?.forEach(([request, { since = 0, after }]) => {
        if (Date.now() - since < FORGOTTEN_AFTER_MS) unanswered.set(request, { since, after });
      }),
    () => {},
  ));

function noteUnanswered(request: string, beginning?: Unanswered) {
  if (beginning) unanswered.set(request, beginning);
  else unanswered.delete(request);
  setStorageData(UNANSWERED_KEY, [...unanswered]).catch(() => {});
}

/** The records that were given for another request. */
const given = new Set<string>();

const onTheirWay = new Map<string, Promise<Stored>>();

type FindNew<T> = (isNew: (record: Stored) => boolean) => Promise<T | undefined>;

/**
 * The same for what a member makes with a tap, such as a room: the same tap after a lost answer, or
 * while the first is being worked off, means the same record (idempotent). `isNew` tells whether a
 * record can be the one that was asked for.
 */
export function createOnce<T extends Stored>(creation: Creation<T>, find: FindNew<T>): Promise<T> {
  const request = creation.url + (creation.meaning ?? creation.body);
  const creating =
    onTheirWay.get(request) ??
    create(request, creation, find).finally(() => onTheirWay.delete(request));
  onTheirWay.set(request, creating);
  return creating as Promise<T>;
}

async function create<T extends Stored>(
  request: string,
  creation: Creation<T>,
  find: FindNew<T>,
): Promise<T> {
  await readLastRun();
  const former = unanswered.get(request);
  const beginning = { since: getPlatformTime(), after: former?.after ?? creation.after };
  const nameOf = ({ id }: Stored) => `${creation.url} ${id}`;
  const look = ({ since, after = 0 }: Unanswered) =>
    find((record) =>
      record.created_at
        ? hasArrivedWith(since, record) && !given.has(nameOf(record))
        : record.id > after,
    );
  try {
    const found = former && (await lookFirst(() => look(former), former));
    if (!found) noteUnanswered(request, beginning);
    const record = found ?? (await postOnce(creation, () => look(beginning)));
    given.add(nameOf(record));
    noteUnanswered(request);
    return record;
  } catch (error) {
    if (!former && !isUncertain(error)) noteUnanswered(request);
    throw error;
  }
}

/** Finds the record in a list that begins with the newest ones. `isMeant` may ask the platform. */
export const inList =
  <T extends Stored>(url: string, isMeant: (record: T) => unknown) =>
  async (isNew: (record: Stored) => boolean) => {
    const { records } = await ask<{ records: T[] }>(url, hasRecords);
    for (const record of records) {
      if (isNew(record) && (await isMeant(record))) return record;
    }
    return undefined;
  };

/** Asks for `find`; of an outage the member has heard already. */
export const ask = <T>(url: string, isAnswer?: IsAnswer<T>) =>
  fetchRequest<T>(url, { isSilent: true, isAnswer }, true);
