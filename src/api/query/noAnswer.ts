import { RefusedError } from '@/api/RefusedError';

/** Whether nothing is known of a resource: it must not pass for an empty one. */
export const hasNoAnswer = ({ data, isError }: { data: unknown; isError: boolean }) =>
  isError && data === undefined;

type Query = { data: unknown; isError: boolean; error: Error | null };

/** Whether asking again may help: nothing is known, and the platform hasn't said no. */
export const isUnreachable = ({ error, ...query }: Query) =>
  hasNoAnswer(query) && !(error instanceof RefusedError);
