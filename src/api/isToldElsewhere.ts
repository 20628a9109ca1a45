import { UnauthenticatedError } from './RefusedError';
import { UnavailableError } from './UnavailableError';

/** Outages are told by the request itself, a missing session by whoever asks whether it has ended. */
export const isToldElsewhere = (error: unknown): boolean =>
  error instanceof UnavailableError || error instanceof UnauthenticatedError;
