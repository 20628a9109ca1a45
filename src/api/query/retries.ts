import { RefusedError } from '@/api/RefusedError';
import { LateError } from '@/api/UnansweredError';
import { UnavailableError } from '@/api/UnavailableError';

/**
 * What the platform refuses it would refuse again, and an outage outlasts all retries. Who has
 * waited for an answer until its time was over has waited long enough.
 */
const isFinal = (error: Error) =>
  error instanceof RefusedError || error instanceof UnavailableError || error instanceof LateError;

/** Asks again after failures that may be a moment's. */
export const retryUpTo = (times: number) => (failureCount: number, error: Error) =>
  failureCount < times && !isFinal(error);
