import { RefusedError } from '@/api/RefusedError';
import { UnavailableError } from '@/api/UnavailableError';

/** For records that members wait for: what the platform refuses it would refuse again. */
export const retryTwice = (failureCount: number, error: Error) =>
  failureCount < 2 && !(error instanceof RefusedError || error instanceof UnavailableError);
