import { replaceEqualDeep } from '@tanstack/react-query';

import { EMPTY_ANSWER } from '@/api/emptyAnswer';
import { RefusedError } from '@/api/RefusedError';

/** A record may have a field of that name, too. */
function getPages(data: unknown) {
  const pages = (data as { pages?: unknown } | undefined)?.pages;
  return Array.isArray(pages) ? pages : undefined;
}

/** Whether the platform was down for the answer, or for a page of it. */
export const isEmptyAnswer = (answer: unknown) =>
  answer === EMPTY_ANSWER || Boolean(getPages(answer)?.includes(EMPTY_ANSWER));

/** Whether nothing is known of a resource: it must not pass for an empty one. */
export const hasNoAnswer = ({ data, isError }: { data: unknown; isError: boolean }) =>
  data ? isEmptyAnswer(data) : isError;

type Query = { data: unknown; isError: boolean; error: Error | null };

/** Whether asking again may help: nothing is known, and the platform hasn't said no. */
export const isUnreachable = ({ error, ...query }: Query) =>
  hasNoAnswer(query) && !(error instanceof RefusedError);

/** A refetch during an outage leaves what is held; another page is added, empty as it is. */
export function keepHeldData(held: unknown, answer: unknown): unknown {
  const isAnotherPage = (getPages(answer)?.length ?? 0) > (getPages(held)?.length ?? 0);
  return held !== undefined && isEmptyAnswer(answer) && !isAnotherPage
    ? held
    : replaceEqualDeep(held, answer);
}
