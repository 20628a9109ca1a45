import { RefusedError } from '@/api/RefusedError';
import { LateError } from '@/api/UnansweredError';
import { UnavailableError } from '@/api/UnavailableError';

/**
 * Failures that a retry can't mend: a refusal would be repeated, an outage outlasts all retries,
 * and after a time-out the member has waited long enough.
 */
const isFinal = (error: Error) =>
  error instanceof RefusedError || error instanceof UnavailableError || error instanceof LateError;

/** A retry rule: asks again after failures that may be over in a moment. */
export const retryUpTo = (times: number) => (failureCount: number, error: Error) =>
  failureCount < times && !isFinal(error);
