import { findInList } from './ask';
import {
  type Failing,
  hasArrivedWith,
  isUncertain,
  lookFirst,
  type Post,
  postOnce,
  type Stored,
} from './lostAnswer';
import { getPlatformTime } from './platformClock';
import { getStorageData, setStorageData } from './storage';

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

type Creation<T> = Post<T> & {
  /** What tells the request from another, where several bodies ask for the same. */
  meaning?: string;
  /** The newest record that is known already, where records don't tell their age. */
  after?: number;
};

/** `mayAsk`: the member has tapped again, and may be asked. The look after a lost answer is short. */
type FindNew<T> = (isNew: (record: Stored) => boolean, mayAsk: boolean) => Promise<T | undefined>;

/**
 * Makes what a member asks for with a tap, such as a room: the same tap after a lost answer, or while
 * the first is being worked off, means the same record (idempotent). `isNew` tells whether a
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
  const look = ({ since, after = 0 }: Unanswered, mayAsk = false) =>
    find(
      (record) =>
        record.created_at
          ? hasArrivedWith(since, record) && !given.has(nameOf(record))
          : record.id > after,
      mayAsk,
    );
  try {
    const found = former && (await lookFirst(() => look(former, true), former));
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
  <T extends Stored>(url: string, isMeant: (record: T) => unknown): FindNew<T> =>
  (isNew) =>
    findInList<T>(url, (record) => isNew(record) && isMeant(record));
