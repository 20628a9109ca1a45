import { t, type TextKey } from '@/i18n/translate';
import { settleWithin } from '@/utils/settleWithin';

import { fetchRequest } from './fetchRequest';
import { RefusedError } from './RefusedError';
import { UnansweredError } from './UnansweredError';
import { UnavailableError } from './UnavailableError';

export type Stored = { id: number; created_at?: string | null; sent_at?: string | null };

/**
 * A phone may go on sending for a while after it has put the app to sleep. What the platform stores
 * later than this is somebody else's, or another one.
 */
const ARRIVES_WITHIN_MS = 30 * 60_000;

/** How long after that moment a record was made, which may tell its own in whole seconds. */
const getAge = (since: number, { created_at, sent_at }: Stored) =>
  Date.parse(created_at ?? sent_at ?? '') - Math.floor(since / 1000) * 1000;

export const isMadeSince = (since: number | undefined, record: Stored) =>
  since !== undefined && getAge(since, record) >= 0;

/** Whether a record came to the platform with a request that was sent then. */
export const hasArrivedWith = (since: number | undefined, record: Stored) =>
  isMadeSince(since, record) && getAge(since ?? 0, record) < ARRIVES_WITHIN_MS;

export type Post<T> = {
  url: string;
  body: string;
  /** Takes the record out of an answer that wraps it. */
  unwrap?: (answer: never) => T | null | undefined;
  /** Any success will do: the platform promises no record. */
  isAnswerFree?: boolean;
  /** The caller says it when the platform is down. */
  isSilent?: boolean;
  failure?: TextKey;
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
export const postOnce = <T extends Stored>(
  { url, unwrap, isAnswerFree, ...request }: Post<T>,
  find: Find<T>,
) =>
  unlessStored(async () => {
    const answer = await fetchRequest<never>(url, { method: 'POST', ...request }, true);
    const record: Partial<T> | null | undefined = unwrap ? unwrap(answer) : answer;
    if (!record?.id && !isAnswerFree) throw new Error(t('errors.requestFailed'));
    return record as T;
  }, find);

/**
 * Fails while nobody can tell, as the record could be stored twice: the member hears so, and may try
 * again. Who may never look, as after leaving a room, goes on.
 */
export async function lookFirst<T>(find: Find<T>): Promise<T | undefined> {
  try {
    return await find();
  } catch (error) {
    if (error instanceof RefusedError) return undefined;
    const isKnown = error instanceof UnavailableError || error instanceof UnansweredError;
    throw isKnown ? error : new UnansweredError(t('errors.requestFailed'));
  }
}
