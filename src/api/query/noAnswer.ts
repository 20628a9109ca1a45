import { RefusedError } from '@/api/RefusedError';

/**
 * Whether a resource failed to load and nothing is cached: the screen must not say that it is
 * empty.
 */
export const hasNoAnswer = ({ data, isError }: { data: unknown; isError: boolean }) =>
  isError && data === undefined;

type Query = { data: unknown; isError: boolean; error: Error | null };

/** Whether asking again may help: nothing is known, and the platform hasn't said no. */
export const isUnreachable = ({ error, ...query }: Query) =>
  hasNoAnswer(query) && !(error instanceof RefusedError);
