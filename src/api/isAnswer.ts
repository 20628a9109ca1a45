/**
 * Tells an answer from what may arrive in its place: a line that breaks leaves an empty one, and a
 * gateway speaks for the platform.
 */
export type IsAnswer<T> = (answer: T) => boolean;

/** One record. */
export const hasId = ({ id }: { id?: unknown }) => Boolean(id);

/** One page of a list. */
export const hasRecords = ({ records }: { records?: unknown }) => Array.isArray(records);

/** For what may be missing, such as a count that is 0. */
export const isAnything = () => true;

const isFilled = (answer: object) => Array.isArray(answer) || Object.keys(answer).length > 0;

/** Whether the body is an answer. A change that doesn't say what it expects may have nothing to tell. */
export function isExpected<T>(body: unknown, isChange: boolean, isAnswer?: IsAnswer<T>): boolean {
  const answer = body ?? {};
  return isAnswer ? isAnswer(answer as T) : isChange || isFilled(answer);
}
